import { createReducer } from '@reduxjs/toolkit';
import { draftOf, type SellState, type Upload } from './state';

/** What a member was publishing when her session expired. It waits until somebody signs in. */
interface Left {
  user: number;
  uploads: Upload[];
}
/** `rootSlices` changes it, with the functions below. */
export const leftSlice = createReducer<Left | null>(null, () => {});

/**
 * The products that the member hasn't published yet. Of those that are being uploaded, the app will get no response: when
 * she sends them again, `publish` first looks whether they got through.
 */
export function leave(user: number, sell: SellState): Left {
  const draft = draftOf(sell);
  const isOpen = (upload: Upload) => upload.draft.key === draft.key;
  const open: Upload = { state: 'failed', ...sell.uploads.find(isOpen), draft };
  const others = sell.uploads.filter((upload) => !isOpen(upload));
  const uploads = draft.images.length ? [...others, open] : others;
  return {
    user,
    uploads: uploads.map((upload) => (upload.state === 'running' ? { ...upload, state: 'failed' } : upload)),
  };
}

/** If the same member has signed in again, her products wait behind "Vender". Nobody else gets them. */
export const giveBack = (sell: SellState, { user, uploads }: Left, signedIn: number | null): SellState =>
  user === signedIn ? { ...sell, uploads: [...sell.uploads, ...uploads] } : sell;
