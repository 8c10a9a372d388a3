import { useEffect } from 'react';
import { forgetUnsent, noticeRead, useUnsent } from '~/blocks/sending/unsent';
import { returnTo } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

/** Tells the user what became of a request after she had left its page, and leads her back if there is more to do. */
export function SendingOverlay() {
  const user = useAppSelector(({ auth }) => auth.user);
  // A guest who signs in keeps what she has typed.
  useEffect(() => (user === null ? undefined : forgetUnsent), [user]);
  const notice = useUnsent(({ notices }) => notices[0]);
  if (!notice) return null;
  const { page, button = 'VOLVER A INTENTAR', ...texts } = notice;
  if (!page) return <ErrorModal visible {...texts} onClose={noticeRead} />;
  return (
    <ConfirmModal
      visible
      {...texts}
      confirmText={button}
      cancelText="Ahora no"
      onConfirm={() => {
        noticeRead();
        returnTo(page);
      }}
      onCancel={noticeRead}
    />
  );
}
