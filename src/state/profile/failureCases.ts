/*
 * Sets and clears the error that the seller's own dialogs show. Both matchers look up the action
 * type in a set built once from the families: `failing` stores a message, `clearing` removes it.
 */
import type { Action } from '@reduxjs/toolkit';
import type { Problem } from '../core/failure';
import type { Subject } from '../core/sliceOf';
import * as f from './ownProductFamilies';
import type { ProfileState } from './state';

const types = (steps: { type: string }[]) => new Set(steps.map(({ type }) => type));

/** The generic error dialog tells of the others. */
const told = [f.changePrice, f.changeStock, f.acceptOffer, f.rejectOffer, f.counterOffer];
/**
 * A failure of these clears the message instead of setting one, so an older text doesn't stay in
 * the seller's dialogs.
 */
const moves = [f.deleteProduct, f.pauseProduct, f.resumeProduct];

const failing = types(told.map(({ errored }) => errored));
const clearing = types([
  ...[...told, ...moves, f.republishProduct].map(({ requested }) => requested),
  ...told.map(({ done }) => done),
  ...moves.map(({ errored }) => errored),
  f.getMyProducts.done,
  f.getMyOfferProducts.done,
  f.updateProduct,
]);

/** What the seller's own dialogs say of a failure, until she does something else. */
export const failures: Subject<ProfileState> = {
  cases: (on) => {
    on.addMatcher(
      (action): action is Action & { payload?: Problem } => failing.has(action.type),
      (state, { payload }) => {
        state.error = true;
        // The general text stands in only if the payload or its message is null or undefined.
        state.errorMessage = payload?.errMessage ?? 'Algo no salió bien';
      },
    );
    on.addMatcher(
      ({ type }: Action) => clearing.has(type),
      (state) => {
        state.error = false;
        state.errorMessage = null;
      },
    );
  },
};
