import { useState } from 'react';
import { returnToLastRoute } from '~/blocks/guard/authGuard';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { resetTo } from '~/navigation/navigation';
import { disableDisabledUser } from '~/state/auth/accountCreators';
import { logout } from '~/state/auth/logout';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/** Asks who has signed in to a closed account whether to open it again. There is no other way on. */
export function ReopenDialog({ visible }: { visible: boolean }) {
  const dispatch = useAppDispatch();
  const [reopening, setReopening] = useState(false);
  const error = useErrorDialog();
  // She reads first what went wrong; then she can try again.
  const isToldMore = useAppSelector(({ modal }) => modal.modals.length > 0) || error.visible;

  const reopen = async () => {
    setReopening(true);
    const last = await dispatch(disableDisabledUser());
    setReopening(false);
    if (disableDisabledUser.done.match(last)) dispatch(returnToLastRoute());
    else error.tell(last);
  };
  const leave = () => {
    dispatch(logout());
    resetTo({ name: 'App' });
  };
  return (
    <>
      <DialogModal
        visible={visible && !isToldMore}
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
