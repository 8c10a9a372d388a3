import { useAppDispatch, useAppSelector } from '../hooks';
import { removeTypeModal, type ModalQueueEntry } from './slice';

/** `visible` is true while the dialog is the first in the queue. `close` removes it from the queue. */
export function useQueuedModal(id: ModalQueueEntry) {
  const dispatch = useAppDispatch();
  return {
    visible: useAppSelector(({ modal }) => modal.modals[0] === id),
    close: () => void dispatch(removeTypeModal({ payload: id })),
  };
}
