import { createReducer } from '@reduxjs/toolkit';
import type { SellDraft, SellState } from './state';

/** What a member was publishing when her session expired. It waits until somebody signs in. */
interface Left {
  user: number;
  drafts: SellDraft[];
}
/** `rootSlices` changes it, with the functions below. */
export const leftSlice = createReducer<Left | null>(null, () => {});

/** The products that the member hasn't published yet. */
export function leave(user: number, { uploading, failed, published, lastEnd, ...draft }: SellState): Left {
  return { user, drafts: draft.images.length ? [...failed, draft] : failed };
}

/** If the same member has signed in again, her products wait behind "Vender". Nobody else gets them. */
export const giveBack = (sell: SellState, { user, drafts }: Left, signedIn: number | null): SellState =>
  user === signedIn ? { ...sell, failed: [...sell.failed, ...drafts] } : sell;
