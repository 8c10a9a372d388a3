/*
 * Shows the first page of the registration, with one button for each way to register that the
 * device offers. `useSocialSignIn` decides which buttons appear and so how they are arranged,
 * while `useRegistration` holds what they do. Each handler leads to the form of the new account,
 * and only the one for Google sets `loading`.
 */
import { StyleSheet, View } from 'react-native';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { Picture } from '~/ui/Picture';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors, windowSize } from '~/ui/theme';
import { FormPage } from '../shared/FormPage';
import { useSocialSignIn } from '../shared/useSocialSignIn';
import { useRegistration } from './useRegistration';

/**
 * Worked out once, when the module loads. Rounding matters for fractional widths: 320.4 counts as
 * 320 and is narrow, 321 isn't.
 */
const narrow = Math.round(windowSize.windowWidth) <= 320;

/** Asks how the user wants to register. The next page creates the account. */
export default function RegistrationStart() {
  useHeader({ light: ThemeColors.backgroundColor });
  const social = useSocialSignIn();
  const { loading, registerEmail, onAppleButtonPress, loginWithGoogle } = useRegistration();
  // Has to stay below the hooks, since React needs the same hooks in each render. The loader
  // replaces the whole page, so no button can be pressed while Google answers.
  if (loading) return <Loader />;

  // With Apple the buttons are stacked and get no extra style. Without it there are at most two,
  // each 48% wide, so 4% of the row stays free between them.
  const look = { textColor: ThemeColors.black, style: !social.apple && styles.besides };
  return (
    <FormPage style={styles.page}>
      <Picture name="logo" size={96} label="zof" style={styles.logo} />
      <View style={styles.band}>
        <ZofBoldText fontSize={18} accessibilityRole="header" style={styles.title}>
          Registrate
        </ZofBoldText>
        <View style={social.apple ? styles.stack : styles.row}>
          <OutlineButton {...look} text="con Mail" icon="mail" onPress={registerEmail} />
          {social.apple && (
            <OutlineButton
              {...look}
              text="con Apple"
              icon="apple2"
              iconColor={ThemeColors.black}
              onPress={onAppleButtonPress}
            />
          )}
          {social.google && (
            <OutlineButton
              {...look}
              text="con Google"
              icon="googleColorful"
              iconNoColor
              onPress={loginWithGoogle}
            />
          )}
        </View>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 0, paddingTop: 10 },
  logo: { alignSelf: 'center', marginBottom: narrow ? 15 : 50 },
  band: {
    rowGap: 24,
    paddingTop: narrow ? 15 : 20,
    paddingBottom: 28,
    paddingHorizontal: 24,
    backgroundColor: ThemeColors.primaryLightV2,
  },
  title: { color: ThemeColors.black, textAlign: 'center' },
  stack: { alignItems: 'center', rowGap: 30 },
  // Keeps the button for the e-mail on the left, so that it doesn't move when the one for Google appears.
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  besides: { width: '48%', minWidth: 0 },
});
