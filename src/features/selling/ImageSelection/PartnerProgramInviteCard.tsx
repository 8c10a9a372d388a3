/*
 * Draws a centred card with a logo, two questions and a button that opens `ResellerHowTo`. It
 * doesn't check who is looking: `ImageSelection` decides that from the roles of the user and
 * leaves the card out for partners and showrooms.
 */
import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Picture } from '~/ui/Picture';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Invites the user to ZAR EDU, the programme of resellers and suppliers. */
export const PartnerProgramInviteCard = () => (
  <ContentCard style={styles.card}>
    <Picture name="zaredu/logo" label="ZAR EDU" style={styles.logo} />
    <ZofText style={styles.text}>Querés vender sin ocuparte de nada?</ZofText>
    <ZofText style={styles.text}>Ya vendés y querés escalar tus ventas?</ZofText>
    <PrimaryButton
      text="SUMATE ACÁ"
      onPress={() => navigate('ResellerHowTo')}
      style={styles.button}
      textStyle={styles.black}
    />
  </ContentCard>
);

/**
 * The logo keeps a fixed box of 120 by 40, while the button takes 60% of the width of the card and
 * so follows the screen.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', rowGap: 8, marginHorizontal: 20, borderRadius: 10 },
  logo: { width: 120, height: 40 },
  text: { textAlign: 'center' },
  button: { width: '60%', marginTop: 8, backgroundColor: ThemeColors.zofResellers },
  black: { color: ThemeColors.black },
});
