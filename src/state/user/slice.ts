import { createReducer } from '@reduxjs/toolkit';

export interface UserState {
  /** The cart's products, one entry each. */
  cart: { id: number }[];
}

export const userSlice = createReducer<UserState>({ cart: [] }, () => undefined);
