/*
 * Offers a guest the ways into an account: registering, asking for a showroom, signing in, or
 * reading the help. When the page mounts, a signed-in member is sent home, unless
 * `auth.signInAgain` says that she has to sign in once more. That same value picks the note which
 * then takes the place of the banner. The two ways of registering differ in the showroom flag,
 * which they write to the store before they navigate.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { navigate } from '~/navigation/navigation';
import { setRegistrationShowroom } from '~/state/auth/signInFamilies';
import { EVENT_SELECT_REGISTRATION, sendMarketingEvent } from '~/state/core/marketing';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { BannerLocation, TextBanner } from '~/blocks/banners/TextBanner';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { useHeader } from '~/ui/header/useHeader';
import { InfoNote } from '~/ui/layout/InfoNote';
import { Picture } from '~/ui/Picture';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors, windowSize } from '~/ui/theme';
import { AuthPrimaryButton } from '../shared/AuthPrimaryButton';
import { FormPage } from '../shared/FormPage';
import { HelpButton } from './HelpButton';

/**
 * Worked out once, when the module loads, so a later change of the window doesn't alter it.
 * Rounding lets a fractional width such as 320.4 still count as narrow. It shrinks the space under
 * the logo and the text of the second help button.
 */
const narrow = Math.round(windowSize.windowWidth) <= 320;

const expired = 'Tu sesión venció. Ingresá y seguís donde estabas.';
/**
 * What a member reads whose session has ended. "renewed" is for one who was replacing a forgotten password, and came back
 * here without choosing a new one.
 */
const reasons = {
  expired,
  newPassword: 'Cambiaste tu contraseña. Ingresá con la nueva y seguís donde estabas.',
  renewed: expired,
};

/** Guests are sent to this page when they want to do something that needs an account. */
export default function LoginOrRegister() {
  const dispatch = useAppDispatch();
  useHeader({ light: ThemeColors.backgroundColor });
  useMembersGoHome();
  // Falsy for an ordinary guest, who gets the banner and both help buttons. With 'newPassword',
  // for example, the note about the changed password appears instead, and "Cómo funciona" is left
  // out.
  const reason = useAppSelector(({ auth }) => auth.signInAgain && reasons[auth.signInAgain]);

  // The flag is written as false too, not only as true below: a guest may have chosen the showroom
  // first and come back, and the old true would otherwise go along with an ordinary registration.
  const register = () => {
    sendMarketingEvent(EVENT_SELECT_REGISTRATION);
    dispatch(setRegistrationShowroom({ value: false }));
    navigate('Register');
  };
  // Goes straight to the form, whereas `register` goes to the page 'Register' first.
  const requestShowroom = () => {
    dispatch(setRegistrationShowroom({ value: true }));
    navigate('CreateAccount');
  };
  // Without a configured address the button does nothing.
  const help = () => {
    if (AppConfig.zenDeskURL) navigate('Help', { uri: AppConfig.zenDeskURL });
  };

  return (
    <FormPage style={styles.page}>
      {reason ? (
        <View style={styles.reason}>
          <InfoNote text={reason} textStyle={styles.reasonText} />
        </View>
      ) : (
        <TextBanner location={BannerLocation.LOGIN_LOCATIONS} marginHorizontal={20} />
      )}
      <Picture name="logo" size={96} label="zof" style={styles.logo} />
      <View style={styles.choice}>
        <Question>Nuevo por acá?</Question>
        <AuthPrimaryButton text="Registrate" onPress={register} />
      </View>
      <View style={styles.choice}>
        <Question>Tenés una marca?</Question>
        <AuthPrimaryButton text="Solicitá tu showroom" onPress={requestShowroom} />
      </View>
      <View style={[styles.choice, styles.band]}>
        <Question>Ya tenés cuenta?</Question>
        <OutlineButton text="Ingresá" textColor={ThemeColors.black} onPress={() => navigate('Login')} />
      </View>
      <View style={styles.help}>
        <HelpButton icon="help-circle" text="Ayuda" fontSize={13} onPress={help} />
        {!reason && (
          <HelpButton
            icon="info"
            text="Cómo funciona"
            fontSize={narrow ? 13 : 14}
            onPress={() => navigate('HowItWorks')}
          />
        )}
      </View>
    </FormPage>
  );
}

const Question = ({ children }: { children: string }) => (
  <ZofBoldText fontSize={18} accessibilityRole="header" style={styles.question}>
    {children}
  </ZofBoldText>
);

/**
 * Sends a member who opens this page to the home page. Only when it mounts: if the user signs in on a later page,
 * that page navigates.
 */
function useMembersGoHome() {
  // A member with `signInAgain` set doesn't count as signed in here, even while `isLoggedIn` is
  // true. Otherwise she would be sent home before she could sign in again.
  const isIn = useAppSelector(({ auth }) => auth.isLoggedIn && !auth.signInAgain);
  // The effect event reads `isIn` without making it a dependency of the effect below. As a
  // dependency, it would run the effect again when `isIn` turns true, and this page, if still
  // mounted under a later one, would navigate home as well.
  const opened = useEffectEvent(() => {
    if (isIn) navigate('Home');
  });
  useEffect(() => opened(), []);
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: 0, paddingTop: 10 },
  reason: { alignSelf: 'stretch', marginHorizontal: 20, marginBottom: 20 },
  reasonText: { fontSize: 15 },
  logo: { marginBottom: narrow ? 15 : 50 },
  choice: { alignSelf: 'stretch', alignItems: 'center', rowGap: 14, marginBottom: 32 },
  question: { color: ThemeColors.black, textAlign: 'center' },
  band: { paddingVertical: 28, backgroundColor: ThemeColors.primaryLightV2 },
  help: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    columnGap: 16,
    marginTop: 'auto',
    paddingHorizontal: 24,
  },
});
