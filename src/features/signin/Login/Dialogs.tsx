/*
 * Shows what the user can do when a sign-in ends without opening a page. Each dialog compares
 * `outcome` with one value of its own, so at most one is visible, and `undefined` hides them all.
 * `close` resets that value in `useSignIn`.
 */
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { ReopenDialog } from '../shared/ReopenDialog';
import type { useSignIn } from './useSignIn';

/**
 * Takes the three members straight from the hook's result, so that the page can spread `signIn`
 * into the component and a change in the hook shows up here as a type error.
 */
type Props = Pick<ReturnType<typeof useSignIn>, 'outcome' | 'close' | 'register'> & {
  /** Opens the page for a forgotten password. */
  recover: () => void;
};

/** The dialogs for sign-ins that don't lead into the app at once. */
export const Dialogs = ({ outcome, close, register, recover }: Props) => (
  <>
    <DialogModal
      visible={outcome === 'unknown'}
      onClose={close}
      primaryActionText="SI! CREAR CUENTA NUEVA"
      onPrimaryAction={() => {
        // `register` leaves `outcome` as it is, so without this call the dialog would stay visible
        // after the navigation.
        close();
        register();
      }}
      secondaryActionText="Cancelar, me equivoqué!"
      onSecondaryAction={close}
    >
      <DialogTitle>{'No existe una cuenta\ncon esos datos'}</DialogTitle>
      <DialogMessage>Querés crear una nueva cuenta?</DialogMessage>
    </DialogModal>
    <DialogModal
      visible={outcome === 'wrongPassword'}
      onClose={close}
      primaryActionText="RECUPERAR CONTRASEÑA"
      onPrimaryAction={() => {
        // Closes first for the same reason: `recover` only navigates, taking along the name typed
        // on the page.
        close();
        recover();
      }}
      secondaryActionText="Probar de nuevo"
      onSecondaryAction={close}
    >
      <DialogTitle>{'La contraseña\nno es correcta'}</DialogTitle>
      <DialogMessage>Probá de nuevo, o elegí una nueva.</DialogMessage>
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
    <ReopenDialog visible={outcome === 'closed'} />
  </>
);
