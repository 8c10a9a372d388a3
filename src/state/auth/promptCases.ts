import dayjs from '~/base/dayjs';
import { modalErrors } from '~/base/errorTexts';
import { showError } from '../core/failure';
import type { SliceCases } from '../core/sliceOf';
import * as f from './accountFamilies';
import type { On } from './effects';
import type { AuthState } from './state';

function pushToken(on: On) {
  on.addCase(f.setPushToken.done, (state, { pushToken }) => {
    state.pushToken = pushToken;
  });
  for (const step of [f.setPushToken.errored, f.dropPushToken.errored]) {
    on.addCase(step, (state) => {
      state.pushToken = null;
    });
  }
}

/**
 * The generic error dialog, and what the app remembers: the push token, the page to return to after a
 * sign-in, the campaign that brought the user, when to ask her for a review, and when her closet was paused.
 */
export const prompt: SliceCases<AuthState> = {
  cases: (on) => {
    pushToken(on);
    for (const answered of [f.sendPendingReview.done, f.closePendingReviewPopUp]) {
      on.addCase(answered, (state, { orderId }) => {
        state.ratedId = orderId;
      });
    }
    on.addCase(f.closetSeen, (state, { pausedOn }) => {
      state.pausedOn = pausedOn;
    });
    on.addCase(f.setLastRoute, (state, { payload }) => {
      state.lastRoute = payload.route;
      state.lastRouteParams = payload.params;
    });
    on.addCase(f.setUtmData, (state, { payload }) => {
      state.utmData = payload && { ...payload, expireDate: dayjs().add(168, 'hours').format() };
    });
    on.addCase(f.incrementCounter, (state) => {
      state.actionsCounter += 1;
    });
    on.addCase(f.resetCounter, (state) => {
      state.actionsCounter = 0;
    });
    on.addCase(f.doNotRequestAppReview, (state) => {
      state.requestAppReview = false;
    });
    on.addCase(showError, (state, { payload }) => {
      // The text "Algo salió mal" must not replace a more precise one that the user is still reading.
      if (state.withError && state.error && payload.error === modalErrors()) return;
      state.withError = true;
      state.error = payload.error;
    });
    on.addCase(f.clearError, (state) => {
      state.withError = false;
      state.error = null;
    });
  },
  flags: { loading: [f.sendPendingReview] },
};
