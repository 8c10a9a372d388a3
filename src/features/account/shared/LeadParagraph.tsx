import { ZofMediumText, ZofText } from '~/ui/text';

/** A paragraph whose first words stand out. */
export const LeadParagraph = ({ lead, text }: { lead: string; text: string }) => (
  <ZofText fontSize={16}>
    <ZofMediumText fontSize={16}>{lead}</ZofMediumText> {text}
  </ZofText>
);
