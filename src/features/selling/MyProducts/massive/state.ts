import { isOfferOpen } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';

export interface MassEditing {
  /** The ids of the selected products, in the order in which they were pressed. Null while mass editing is off. */
  selected: number[] | null;
  /** The open dialog. "offered" and "full" tell why a product can't be selected. */
  dialog?: 'start' | 'price' | 'sku' | 'offered' | 'full';
}
export const OFF: MassEditing = { selected: null };

/** How many products can be selected. */
export const MOST = 30;

/**
 * `tapped` is a product that the seller has pressed. `done` has the ids of products whose prices have been changed,
 * perhaps after she has selected others or has turned mass editing off.
 */
export type Change = Partial<MassEditing> | { tapped: ProductRecord } | { done: number[] };

export function massEditing(state: MassEditing, change: Change): MassEditing {
  if ('done' in change) {
    const left = state.selected?.filter((id) => !change.done.includes(id));
    return { ...state, selected: left ?? null };
  }
  if (!('tapped' in change)) return { ...state, ...change };
  const { id, offers } = change.tapped;
  const selected = state.selected ?? [];
  // The seller has accepted an offer, so the price can't change now.
  if (offers.some((offer) => offer.status === 'STATUS_LIVE' && isOfferOpen(offer)))
    return { ...state, dialog: 'offered' };
  if (selected.includes(id)) return { selected: selected.filter((one) => one !== id) };
  if (selected.length >= MOST) return { ...state, dialog: 'full' };
  return { selected: [...selected, id] };
}
