import { createReducer } from '@reduxjs/toolkit';
import { action } from '../core/family';

/** The dialogs that can be called for at any time, from anywhere. */
export type ModalQueueEntry =
  | 'ServerError'
  | 'Blocked'
  | 'somethingWrong'
  | 'maintainance'
  | 'mustUpdate'
  | 'update'
  | 'pendingReviewModal'
  | 'welcomeCampaign'
  | 'appReview'
  | 'vacationModal';

/** Each dialog shows while it is the first: one closes before the next one opens. */
export const addTypeModal = action<{ payload: ModalQueueEntry }>()('MODAL::ADD_TYPE_MODAL');
export const removeTypeModal = action<{ payload: ModalQueueEntry }>()('MODAL::REMOVE_TYPE_MODAL');

export const modalSlice = createReducer({ modals: [] as ModalQueueEntry[] }, (on) => {
  on.addCase(addTypeModal, ({ modals }, { payload }) => {
    if (!modals.includes(payload)) modals.push(payload);
  });
  on.addCase(removeTypeModal, (state, { payload }) => {
    state.modals = state.modals.filter((id) => id !== payload);
  });
});
