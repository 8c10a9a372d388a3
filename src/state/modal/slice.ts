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

interface ModalState {
  modals: ModalQueueEntry[];
}

/** The app itself is telling of a failure at this moment: nothing else has to. */
export const tellsOfFailure = ({ modal: { modals } }: { modal: ModalState }): boolean =>
  modals[0] === 'ServerError' || modals[0] === 'Blocked';

export const modalSlice = createReducer<ModalState>({ modals: [] }, (on) => {
  on.addCase(addTypeModal, ({ modals }, { payload }) => {
    if (!modals.includes(payload)) modals.push(payload);
  });
  on.addCase(removeTypeModal, (state, { payload }) => {
    state.modals = state.modals.filter((id) => id !== payload);
  });
});
