import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { restartSignIn } from '~/navigation/closing';
import { navigate } from '~/navigation/navigation';
import { useStillInView } from '~/platform/inView';
import { logout } from '~/state/auth/logout';
import { cancelRegistration } from '~/state/auth/signInCreators';
import { isRefused } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { Picture } from '~/ui/Picture';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { endRegistrationIfComplete } from '~/blocks/guard/registration';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { headerButton } from '~/ui/header/headerButton';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useIsMember } from './useIsMember';

const registration = {
  name: 'Cancelar registro',
  title: 'Cancelar registro',
  question: 'Estas segura que querés cancelar tu registro?',
  yes: 'Si',
  failure: 'Error cancelando nuevo registro. Vuelve a intentarlo',
};
const account = {
  name: 'Eliminar mi cuenta',
  title: 'Eliminar tu cuenta',
  question:
    'Se va a eliminar tu cuenta con todo lo que tiene: tus productos, tus pedidos y tu saldo.\nEstás segura?',
  yes: 'Si, eliminar mi cuenta',
  failure: 'No pudimos eliminar tu cuenta. Volvé a intentarlo',
};

interface CancelRegistrationButtonProps {
  /** Shows a text, for the foot of a page, instead of the icon for its header. */
  text?: boolean;
  /** Makes the icon black, for a light header. */
  dark?: boolean;
}

/**
 * Cancels an unfinished registration, on any of its pages. These pages also ask a member for a missing e-mail or
 * phone. For her it would delete her account, so she is asked about that, and can sign out instead.
 */
export function CancelRegistrationButton({ text = false, dark = false }: CancelRegistrationButtonProps) {
  const dispatch = useAppDispatch();
  const isStillInView = useStillInView();
  const isMember = useIsMember();
  const texts = isMember ? account : registration;
  const username = useAppSelector(({ auth }) => auth.username);
  const [step, setStep] = useState<'asking' | 'sending'>();
  const error = useErrorDialog();
  const close = () => setStep(undefined);

  const cancel = async () => {
    setStep('sending');
    const last = await dispatch(cancelRegistration(username ?? ''));
    if (cancelRegistration.done.match(last)) {
      // Her cart and her favourites are still in the store.
      if (isMember) dispatch(logout());
      return restartSignIn();
    }
    // The server refuses if the user has completed the registration on another device. Then she enters the app.
    if (isStillInView() && isRefused(last) && (await dispatch(endRegistrationIfComplete()))) return;
    close();
    error.tell(last, { title: 'Ups!', message: texts.failure });
  };

  const leave = () => {
    dispatch(logout());
    navigate('App');
  };

  if (text && isMember) {
    return (
      <Press onPress={leave} style={styles.text}>
        <ZofText fontSize={16}>Salir</ZofText>
      </Press>
    );
  }
  return (
    <>
      <Press
        label={texts.name}
        disabled={step === 'sending'}
        onPress={() => setStep('asking')}
        style={text ? styles.text : headerButton.right}
      >
        {text ? (
          <ZofText fontSize={16}>{texts.name}</ZofText>
        ) : (
          <Picture name="x-circle" size={24} tint={dark ? ThemeColors.black : ThemeColors.white} />
        )}
      </Press>
      <DialogModal
        visible={!!step}
        loading={step === 'sending'}
        onClose={() => step === 'sending' || close()}
        primaryActionText={texts.yes}
        onPrimaryAction={cancel}
        secondaryActionText="No"
        onSecondaryAction={close}
      >
        <DialogTitle>{texts.title}</DialogTitle>
        <DialogMessage>{texts.question}</DialogMessage>
        {isMember && step === 'asking' && (
          <UnderlinedLinkButton text="Solo quiero salir" onPress={leave} style={styles.leave} />
        )}
      </DialogModal>
      {error.dialog}
    </>
  );
}

/** For the header of a page: `useHeader({ right: CancelRegistrationIcon })`. */
export const CancelRegistrationIcon = () => <CancelRegistrationButton />;

const styles = StyleSheet.create({
  text: { alignSelf: 'center', minHeight: 45, justifyContent: 'center', paddingHorizontal: 10 },
  leave: { alignSelf: 'center' },
});
