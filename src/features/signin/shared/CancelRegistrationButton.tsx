import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Routes } from '~/navigation/routes';
import { cancelRegistration } from '~/state/auth/signInCreators';
import { isServersFault } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { Picture } from '~/ui/Picture';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { endRegistrationIfComplete } from '~/blocks/guard/registration';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { headerButton } from '~/ui/header/headerButton';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface CancelRegistrationButtonProps {
  /** Shows a text, for the foot of a page, instead of the icon for its header. */
  text?: boolean;
  /** Makes the icon black, for a light header. */
  dark?: boolean;
}

/** Cancels an unfinished registration, on any of its pages. */
export function CancelRegistrationButton({ text = false, dark = false }: CancelRegistrationButtonProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<Routes>>();
  const username = useAppSelector(({ auth }) => auth.username);
  const [step, setStep] = useState<'asking' | 'sending'>();
  const error = useErrorDialog();
  const close = () => setStep(undefined);

  const cancel = async () => {
    setStep('sending');
    const last = await dispatch(cancelRegistration(username ?? ''));
    if (cancelRegistration.done.match(last)) {
      return navigation.reset({ index: 0, routes: [{ name: 'LoginOrRegister' }] });
    }
    if (!navigation.isFocused()) return;
    // The server refuses if the user has completed the registration on another device. Then she enters the app.
    if (!isServersFault(last) && (await dispatch(endRegistrationIfComplete()))) return;
    close();
    error.tell(last, { title: 'Ups!', message: 'Error cancelando nuevo registro. Vuelve a intentarlo' });
  };

  return (
    <>
      <Press
        label="Cancelar registro"
        disabled={step === 'sending'}
        onPress={() => setStep('asking')}
        style={text ? styles.text : headerButton.right}
      >
        {text ? (
          <ZofText fontSize={16}>Cancelar registro</ZofText>
        ) : (
          <Picture name="x-circle" size={24} tint={dark ? ThemeColors.black : ThemeColors.white} />
        )}
      </Press>
      <DialogModal
        visible={step === 'asking'}
        onClose={close}
        primaryActionText="Si"
        onPrimaryAction={cancel}
        secondaryActionText="No"
        onSecondaryAction={close}
      >
        <DialogTitle>Cancelar registro</DialogTitle>
        <DialogMessage>Estas segura que querés cancelar tu registro?</DialogMessage>
      </DialogModal>
      {error.dialog}
    </>
  );
}

/** For the header of a page: `useHeader({ right: CancelRegistrationIcon })`. */
export const CancelRegistrationIcon = () => <CancelRegistrationButton />;

const styles = StyleSheet.create({
  text: { alignSelf: 'center', minHeight: 45, justifyContent: 'center', paddingHorizontal: 10 },
});
