import { useAppDispatch, useAppSelector } from '../hooks';
import { removeTypeModal, type ModalQueueEntry } from './slice';

/** Whether a dialog's turn has come, and how its owner takes it out of the queue. */
export function useQueuedModal(id: ModalQueueEntry) {
  const dispatch = useAppDispatch();
  return {
    visible: useAppSelector(({ modal }) => modal.modals[0] === id),
    close: () => void dispatch(removeTypeModal({ payload: id })),
  };
}
