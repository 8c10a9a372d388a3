import { useEffect } from 'react';
import { keepUnsentFor, noticeRead, useUnsent } from '~/blocks/sending/unsent';
import { returnTo } from '~/navigation/navigation';
import { beginReading } from '~/state/core/failure';
import { useAppSelector } from '~/state/hooks';
import type { ModalQueueEntry } from '~/state/modal/slice';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

/** The app's other dialogs about failures. */
const errors: ModalQueueEntry[] = ['ServerError', 'Blocked', 'somethingWrong'];

/**
 * Tells the user that something couldn't be sent, on whatever page she is. If she has left the one that sent it, a button
 * leads her back.
 */
export function SendingOverlay() {
  const user = useAppSelector(({ auth }) => auth.user);
  useEffect(() => keepUnsentFor(user), [user]);
  const notice = useUnsent(({ notices }) => notices[0]);
  // The app may just be telling her that its servers are down.
  const isWaiting = useAppSelector(({ modal: { modals } }) => errors.includes(modals[0]!));
  const isRead = !!notice && !isWaiting;
  useEffect(() => (isRead ? beginReading() : undefined), [isRead]);
  if (!isRead) return null;
  const { page, button = 'VOLVER A INTENTAR', onRead, ...texts } = notice;
  const close = () => {
    noticeRead();
    onRead?.();
  };
  if (!page) return <ErrorModal visible {...texts} onClose={close} />;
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
