import { useState } from 'react';
import { returnToLastRoute } from '~/blocks/guard/authGuard';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileInView } from '~/blocks/useWhileInView';
import { navigate } from '~/navigation/navigation';
import { disableDisabledUser } from '~/state/auth/accountCreators';
import { logout } from '~/state/auth/logout';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/** For a user who has signed in to an account that she had closed: she either opens it again or is signed out. */
export function ReopenDialog({ visible }: { visible: boolean }) {
  const dispatch = useAppDispatch();
  const whileInView = useWhileInView();
  const [reopening, setReopening] = useState(false);
  const error = useErrorDialog();
  // If the request fails, this dialog makes room for the error, and comes back for another try.
  const hasOtherDialog = useAppSelector(({ modal }) => modal.modals.length > 0) || error.visible;

  const reopen = async () => {
    setReopening(true);
    const last = await whileInView(dispatch(disableDisabledUser()));
    setReopening(false);
    if (disableDisabledUser.done.match(last)) dispatch(returnToLastRoute());
    else error.tell(last);
  };
  const leave = () => {
    dispatch(logout());
    navigate('App');
  };
  return (
    <>
      <DialogModal
        visible={visible && !hasOtherDialog}
        noClose
        onClose={leave}
        loading={reopening}
        primaryActionText="SI! CONTINUAR"
        onPrimaryAction={reopen}
        secondaryActionText="No"
        onSecondaryAction={leave}
      >
        <DialogTitle>Volviste! :)</DialogTitle>
        <DialogMessage>Querés volver a crear tu vestidor con estos datos?</DialogMessage>
      </DialogModal>
      {error.dialog}
    </>
  );
}
