import { createReducer, type Action } from '@reduxjs/toolkit';
import type { TaxAgencyRecord } from '../../base/records/account';
import type { Failure } from '../core/client';
import * as f from './families';

export interface UserState {
  status: string | null;
  loading: boolean;
  /** The cart's products, one entry each. */
  cart: { id: number }[];
  afipInfo?: TaxAgencyRecord;
  /** The last answer that refused a tax id. */
  error?: Failure;
  allowTagCreation: f.TagCreation;
}
const initial: UserState = { status: null, loading: false, cart: [], allowTagCreation: '' };

const taxId = [f.updatePersonId, f.getUserAfipInfo];

export const userSlice = createReducer(initial, (on) => {
  const note = (state: UserState, { type }: Action, loading: boolean) => {
    state.status = type;
    state.loading = loading;
  };
  for (const { requested, errored } of taxId) {
    on.addCase(requested.type, (state, action) => note(state, action, true));
    on.addCase(errored, (state, action) => {
      note(state, action, false);
      state.error = action.error;
    });
  }
  on.addCase(f.updatePersonId.done, (state, action) => note(state, action, false));
  on.addCase(f.getUserAfipInfo.done, (state, action) => {
    note(state, action, false);
    state.afipInfo = action.afipInfo;
  });
  on.addCase(f.tagCreation, (state, { payload }) => {
    state.allowTagCreation = payload.value;
  });
});
