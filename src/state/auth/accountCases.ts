/*
 * Stores the results of the account requests in the `auth` state, one case for each family's
 * `done` action. The user's name is kept twice, inside her record and as `firstname` and
 * `surname`, so cases that receive a new name write both. `callStatus` and `userDetails` are not
 * on the `loading` list, unlike the other families here.
 */
import type { NotificationPreferences } from '~/base/records/account';
import type { SliceCases } from '../core/sliceOf';
import * as f from './accountFamilies';
import { setRoles } from './effects';
import type { AuthState } from './state';
import { countProducts } from './productTotals';

/** The signed-in user's record, her numbers, the closets recommended to her, and how many products she has. */
export const account: SliceCases<AuthState> = {
  cases: (on) => {
    on.addCase(f.callStatus.done, (state, { statsPrivate }) => {
      const { roles, name, last_name, email, phone } = statsPrivate;
      state.statsPrivate = statsPrivate;
      // Roles go through `setRoles` rather than straight into the state; an answer without roles
      // leaves the current ones alone.
      if (roles) setRoles(state, roles);
      // `Object.assign` copies undefined too, so a field that the answer lacks is emptied in the
      // state.
      Object.assign(state, { firstname: name, surname: last_name, email, phone });
    });
    on.addCase(f.userDetails.done, (state, { userDetails }) => {
      state.userDetails = userDetails;
    });
    // The answer is the whole record and replaces the old one. `statsPrivate` keeps its own copy
    // of the name until the numbers are loaded again.
    on.addCase(f.userInfo.done, (state, { payload }) => {
      state.userDetails = payload;
      Object.assign(state, { firstname: payload.first_name, surname: payload.last_name });
    });
    on.addCase(f.uploadImage.done, (state, { thumbnailPhoto }) => {
      state.thumbnailPhoto = thumbnailPhoto;
    });
    on.addCase(f.updateCommunicationPreference.done, (state, { payload }) => {
      // Only the first entry is taken as the change. From `{ a: true, b: false }` just `a` is
      // applied, and `b` keeps the value it has in the state.
      const changed = Object.entries(payload.data.communicationsPreferences).slice(0, 1);
      const preferences = {
        ...state.statsPrivate?.communicationsPreferences,
        ...Object.fromEntries(changed),
      };
      // Spreading an undefined `statsPrivate` adds nothing, so this also works before the numbers
      // have been loaded.
      state.statsPrivate = {
        ...state.statsPrivate,
        communicationsPreferences: preferences as NotificationPreferences,
      };
    });
    on.addCase(f.userRecommend.done, (state, { userRecommends }) => {
      state.userRecommends = userRecommends;
    });
    // The list itself isn't kept, only what `countProducts` makes of it.
    on.addCase(f.getProductsTotal.done, (state, { payload }) => {
      state.totals_myproducts = countProducts(payload);
    });
  },
  flags: {
    loading: [
      f.userInfo,
      f.uploadImage,
      f.updateCommunicationPreference,
      f.userRecommend,
      f.getProductsTotal,
    ],
  },
};
