import { createReducer } from '@reduxjs/toolkit';
import { action } from '../core/family';

/** The dialogs that can become due at any time, on any page. They wait in a queue, so that only one is open. */
export type ModalQueueEntry =
  | 'ServerError'
  | 'Blocked'
  | 'somethingWrong'
  | 'maintainance'
  | 'mustUpdate'
  | 'update'
  | 'vacationModal'
  | 'pendingReviewModal'
  | 'welcomeCampaign'
  | 'appReview';

/** Adds a dialog to the queue. It opens when it is the first, and the next one opens when it is removed. */
export const addTypeModal = action<{ payload: ModalQueueEntry }>()('MODAL::ADD_TYPE_MODAL');
export const removeTypeModal = action<{ payload: ModalQueueEntry }>()('MODAL::REMOVE_TYPE_MODAL');

interface ModalState {
  modals: ModalQueueEntry[];
}

export const modalSlice = createReducer<ModalState>({ modals: [] }, (on) => {
  on.addCase(addTypeModal, ({ modals }, { payload }) => {
    if (!modals.includes(payload)) modals.push(payload);
  });
  on.addCase(removeTypeModal, (state, { payload }) => {
    state.modals = state.modals.filter((id) => id !== payload);
  });
});
