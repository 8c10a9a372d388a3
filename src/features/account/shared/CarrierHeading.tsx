/*
 * Shows the carrier's name in a centred heading, announced as a header.
 */
import { ZofMediumText } from '~/ui/text';

export const CarrierHeading = ({ name }: { name: string }) => (
  <ZofMediumText fontSize={20} accessibilityRole="header" style={{ margin: 20, textAlign: 'center' }}>
    Envío por {name}
  </ZofMediumText>
);
