import { StyleSheet } from 'react-native';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface PaymentInReviewProps {
  title: string;
  red?: boolean;
  /** The name of the way to pay. */
  way: string;
  text: string;
}

/** A payment that the staff or the gateway have to confirm. */
export const PaymentInReview = ({ title, red, way, text }: PaymentInReviewProps) => (
  <>
    <PaymentTitle red={red}>{title}</PaymentTitle>
    <ZofMediumText fontSize={15}>{way}</ZofMediumText>
    <ZofText fontSize={15} style={styles.text}>
      {text}
    </ZofText>
  </>
);

export const PaymentTitle = ({ red, children }: { red?: boolean; children: string }) => (
  <ZofMediumText fontSize={18} accessibilityRole="header" style={[styles.text, red && styles.red]}>
    {children}
  </ZofMediumText>
);

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
