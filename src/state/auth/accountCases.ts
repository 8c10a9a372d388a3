import type { NotificationPreferences } from '../../base/records/account';
import * as f from './accountFamilies';
import { begin, ended, note, noted, run, setRoles, take, type On } from './effects';
import { countProducts } from './productTotals';

/** The signed-in user's own record and numbers, and the lists around them. */
export function accountCases(on: On) {
  account(on);
  lists(on);
}

function account(on: On) {
  on.addCase(f.callStatus.done, (state, { statsPrivate }) => {
    const { roles, name, last_name, email, phone } = statsPrivate;
    state.statsPrivate = statsPrivate;
    if (roles) setRoles(state, roles);
    Object.assign(state, { firstname: name, surname: last_name, email, phone });
  });
  on.addCase(f.userDetails.requested, note).addCase(f.userDetails.errored, note);
  on.addCase(
    f.userDetails.done,
    noted((state, { userDetails }) => {
      state.userDetails = userDetails;
    }),
  );
  on.addCase(f.userInfo.requested, begin);
  on.addCase(
    f.userInfo.done,
    ended((state, { payload, code }) => {
      state.userDetails = payload;
      Object.assign(state, { firstname: payload.first_name, surname: payload.last_name, code });
    }),
  );
  on.addCase(f.userInfo.errored, take('code'));
  run(on, [f.uploadImage, f.updateCommunicationPreference]);
  on.addCase(f.uploadImage.done, take('thumbnailPhoto'));
  on.addCase(
    f.updateCommunicationPreference.done,
    ended((state, { payload }) => {
      const changed = Object.entries(payload.data.communicationsPreferences).slice(0, 1);
      const preferences = {
        ...state.statsPrivate?.communicationsPreferences,
        ...Object.fromEntries(changed),
      };
      state.statsPrivate = {
        ...state.statsPrivate,
        communicationsPreferences: preferences as NotificationPreferences,
      };
    }),
  );
}

function lists(on: On) {
  run(on, [f.getSizes, f.getBrands, f.userRecommend, f.userProducts, f.getProductsTotal]);
  on.addCase(f.getSizes.done, take('sizes'));
  on.addCase(f.getBrands.done, take('brands'));
  on.addCase(f.userRecommend.done, take('userRecommends'));
  on.addCase(f.userProducts.done, take('userProducts'));
  on.addCase(
    f.getProductsTotal.done,
    ended((state, { payload }) => {
      state.totals_myproducts = countProducts(payload);
    }),
  );
}
