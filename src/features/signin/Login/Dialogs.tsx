import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import type { useSignIn } from './useSignIn';

type Props = Pick<ReturnType<typeof useSignIn>, 'outcome' | 'close' | 'reopen' | 'leave'>;

/** What a sign-in can end in beside the way into the app. */
export function Dialogs({ outcome, close, reopen, leave }: Props) {
  const [reopening, setReopening] = useState(false);
  return (
    <>
      <DialogModal
        visible={outcome === 'unknown'}
        onClose={close}
        primaryActionText="SI! CREAR CUENTA NUEVA"
        onPrimaryAction={() => {
          close();
          navigate('Register');
        }}
        secondaryActionText="Cancelar, me equivoqué!"
        onSecondaryAction={close}
      >
        <DialogTitle>{'No existe una cuenta\ncon esos datos'}</DialogTitle>
        <DialogMessage>Querés crear una nueva cuenta?</DialogMessage>
      </DialogModal>
      <DialogModal
        visible={outcome === 'blocked'}
        onClose={close}
        primaryActionText="OK"
        onPrimaryAction={close}
        hideSecondaryAction
      >
        <DialogTitle>{'Tu usuario ha sido\nbloqueado para ingresar'}</DialogTitle>
        <DialogMessage>Comunicate con nuestro equipo</DialogMessage>
      </DialogModal>
      <DialogModal
        visible={outcome === 'closed'}
        noClose
        onClose={leave}
        loading={reopening}
        primaryActionText="SI! CONTINUAR"
        onPrimaryAction={async () => {
          setReopening(true);
          await reopen();
          setReopening(false);
        }}
        secondaryActionText="No"
        onSecondaryAction={leave}
      >
        <DialogTitle>Volviste! :)</DialogTitle>
        <DialogMessage>Querés volver a crear tu vestidor con estos datos?</DialogMessage>
      </DialogModal>
    </>
  );
}
