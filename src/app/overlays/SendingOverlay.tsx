import { useEffect } from 'react';
import { forgetUnsent, lostTold, useUnsent } from '~/blocks/sending/unsent';
import { returnTo } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

/** Tells the user that something couldn't be sent after she had left its page, and leads her back to it. */
export function SendingOverlay() {
  const user = useAppSelector(({ auth }) => auth.user);
  // A guest who signs in keeps what she has typed.
  useEffect(() => (user === null ? undefined : forgetUnsent), [user]);
  const lost = useUnsent((unsent) => unsent.lost[0]);
  if (!lost) return null;
  const { page, ...texts } = lost;
  if (!page) return <ErrorModal visible {...texts} onClose={lostTold} />;
  return (
    <ConfirmModal
      visible
      {...texts}
      confirmText="VOLVER A INTENTAR"
      cancelText="Ahora no"
      onConfirm={() => {
        lostTold();
        returnTo(page);
      }}
      onCancel={lostTold}
    />
  );
}
