import { useEffect } from 'react';
import { useAppDispatch } from '../hooks';
import { addTypeModal, removeTypeModal, type ModalQueueEntry } from './slice';
import { useQueuedModal } from './useQueuedModal';

/** Calls for a dialog for as long as there is a reason. Answers whether its turn has come. */
export function useModalWhile(id: ModalQueueEntry, isDue: boolean): boolean {
  const dispatch = useAppDispatch();
  const { visible } = useQueuedModal(id);
  useEffect(() => {
    if (!isDue) return;
    dispatch(addTypeModal({ payload: id }));
    // Others wait behind it.
    return () => void dispatch(removeTypeModal({ payload: id }));
  }, [id, isDue, dispatch]);
  return isDue && visible;
}
