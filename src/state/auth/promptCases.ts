import dayjs from '../../base/dayjs';
import { showError } from '../core/failure';
import * as f from './accountFamilies';
import { ended, noted, run, type On } from './effects';

/** What the app asks of the user now and then, what it tells her, and what it remembers for later. */
export function promptCases(on: On) {
  pushToken(on);
  run(on, [f.sendPendingReview]);
  on.addCase(
    f.sendPendingReview.done,
    ended((state, { orderId }) => {
      state.ratedId = orderId;
    }),
  );
  on.addCase(
    f.closePendingReviewPopUp,
    noted((state, { orderId }) => {
      state.ratedId = orderId;
    }),
  );
  on.addCase(
    f.closePersonalInfoPopUp,
    noted((state) => {
      state.personalInfoPopUpExpireDate = String(dayjs().add(24, 'hours').unix());
    }),
  );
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
  on.addCase(f.clearAuthStatus, (state) => {
    state.status = null;
  });
  on.addCase(showError, (state, { payload }) => {
    state.withError = true;
    state.error = payload.error;
  });
  on.addCase(f.clearError, (state) => {
    state.withError = false;
    state.error = null;
  });
}

function pushToken(on: On) {
  const types = [
    f.setPushToken.requested,
    f.setPushTokenSkipped,
    f.dropPushToken.requested,
    f.dropPushToken.done,
  ];
  for (const type of types) {
    on.addCase(
      type,
      noted((state, { error }) => {
        state.error = error ?? null;
      }),
    );
  }
  on.addCase(
    f.setPushToken.done,
    noted((state, { pushToken }) => {
      state.pushToken = pushToken;
    }),
  );
  for (const { errored } of [f.setPushToken, f.dropPushToken]) {
    on.addCase(
      errored,
      noted((state) => {
        state.pushToken = null;
      }),
    );
  }
}
