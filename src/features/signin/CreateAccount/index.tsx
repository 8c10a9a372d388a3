/*
 * Puts together the registration form for a person or a brand. All state comes from
 * `useCreateAccount` and is handed down to the fields, and `showroom` decides on the title, the
 * nickname's label and whether `Person` or `Brand` is shown. The button is enabled by the form's
 * readiness and starts `register`, while hints and the hook's own dialog open over the page.
 */
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { keepsFocus } from '~/platform/input';
import { useBack } from '~/platform/back';
import { IconButton } from '~/ui/buttons/IconButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { HeartInfoModal } from '~/ui/dialogs/HeartInfoModal';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { AuthPrimaryButton } from '../shared/AuthPrimaryButton';
import { FormPage, StepTitle } from '../shared/FormPage';
import { Brand } from './Brand';
import { Entry } from './Entry';
import { Person } from './Person';
import { useCreateAccount } from './useCreateAccount';

/**
 * The keys are also the type of the fields that `bulb` accepts, so a new hint needs only a new
 * key. The no-break spaces keep the signs in the brackets on one line.
 */
const hints = {
  email: 'Usá un mail al cual tengas acceso porque te vamos a pedir que lo valides',
  userName: 'Máximo 25 caracteres. Incluí solo caracteres alfanúmericos o guiones (\u00a0-\u00a0_\u00a0)',
};

/** The first of the three steps of a registration. */
export default function CreateAccount() {
  const account = useCreateAccount();
  // Both kinds of account share one form, in which this flag also decides the required fields.
  const { showroom } = account.form;
  // The user can't go back while the account is being created: if she did and tried again, the form would refuse
  // her own e-mail as taken.
  const stay = () => {};
  useHeader({
    title: showroom ? 'Solicitá tu Showroom' : 'Creá tu cuenta',
    back: account.creating ? stay : undefined,
  });
  // The header's button is only one way back. This blocks the platform's own as well, for as long
  // as `creating` is true.
  useBack(stay, account.creating);
  // Pressing the bulb only stores which hint is wanted. The modal at the end of the page is
  // visible while one is stored, and closing it clears the hint.
  const bulb = (label: string, field: keyof typeof hints) => (
    <IconButton
      icon="light-bulb/light-bulb"
      medium
      accessibilityLabel={label}
      onPress={() => account.setHint(field)}
    />
  );

  // The fields stand in the order of `typed` and `required` in form.ts, so "next" and the search
  // for the first wrong field go down the page. Keep the three in step when moving a field. The
  // `label` given for the nickname replaces the one in `Entry`. If the form isn't ready, `false`
  // is spread into the button's `View`, which adds no props.
  return (
    <FormPage>
      <StepTitle title="COMPLETÁ TUS DATOS" step="Paso 1/3" />
      <Entry of={account} field="firstName" />
      <Entry of={account} field="surName" />
      {!showroom && <Person {...account} />}
      <Entry of={account} field="email" control={bulb('Qué mail usar', 'email')} />
      <Entry
        of={account}
        field="userName"
        label={showroom ? 'Apodo (tu marca)' : 'Apodo de tu vestidor'}
        control={bulb('Cómo elegir el apodo', 'userName')}
      />
      <Entry of={account} field="password" />
      <Entry of={account} field="repeatPassword" />
      {showroom && <Brand {...account} />}
      <View {...(account.isReady && keepsFocus)} style={styles.button}>
        <AuthPrimaryButton
          text="Crear cuenta"
          width="87%"
          disabled={!account.isReady || account.loading}
          loading={account.loading}
          onPress={account.register}
        />
      </View>
      <ZofText fontSize={13} style={styles.terms}>
        Al crear la cuenta, aceptás los
      </ZofText>
      <UnderlinedLinkButton
        text="términos y condiciones"
        style={styles.link}
        onPress={() => navigate('TermsAndConditions')}
      />
      <HeartInfoModal visible={!!account.hint} onClose={() => account.setHint(undefined)}>
        <ZofText fontSize={16} style={styles.terms}>
          {account.hint && hints[account.hint]}
        </ZofText>
      </HeartInfoModal>
      {account.dialog.dialog}
    </FormPage>
  );
}

/**
 * `terms` also centres the text of the hints in the modal.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', marginTop: 40, marginBottom: 20 },
  terms: { textAlign: 'center' },
  link: { alignSelf: 'center', marginTop: -4 },
});
