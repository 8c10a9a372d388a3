import { ZofMediumText, ZofText } from '~/ui/text';

/** A paragraph that starts with some words in a heavier font. */
export const LeadParagraph = ({ lead, text }: { lead: string; text: string }) => (
  <ZofText fontSize={16}>
    <ZofMediumText fontSize={16}>{lead}</ZofMediumText> {text}
  </ZofText>
);
