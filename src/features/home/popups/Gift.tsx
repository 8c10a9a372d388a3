/*
 * Lays out a gift in a centred column: the amount, a label on a dark band, the terms and a button.
 * It keeps no state; the texts and the handler come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { fontFamily } from '~/platform/fonts';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface GiftProps {
  amount: string;
  label: string;
  terms: string;
  action: string;
  onPress: () => void;
}

/**
 * The size of the amount is 380 divided by its number of characters, but at most 54. Up to 7
 * characters keep 54 (380 / 7 is 54.3), while 10 get 38.
 */
export const Gift = ({ amount, label, terms, action, onPress }: GiftProps) => (
  <View style={styles.gift}>
    {/* A long amount gets smaller letters: it has to fit into one line. */}
    <ZofBoldText fontSize={Math.min(54, 380 / amount.length)}>{amount}</ZofBoldText>
    <View style={styles.band}>
      <ZofBoldText fontSize={32} style={styles.label}>
        {label}
      </ZofBoldText>
    </View>
    <ZofText fontSize={13} style={styles.terms}>
      {terms}
    </ZofText>
    <PrimaryButton text={action} onPress={onPress} style={styles.button} textStyle={styles.buttonText} />
  </View>
);

/**
 * `minWidth` keeps the band wide under a short label; a longer label can still widen it.
 */
const styles = StyleSheet.create({
  gift: { alignItems: 'center' },
  band: { minWidth: 195, paddingHorizontal: 8, alignItems: 'center', backgroundColor: ThemeColors.darkGrey },
  label: { color: ThemeColors.white },
  terms: { marginVertical: 8, textAlign: 'center' },
  button: { width: '75%', height: 35 },
  buttonText: { fontFamily: fontFamily('Montserrat-Bold'), fontSize: 14 },
});
