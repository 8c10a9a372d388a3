import { isOfferOpen } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';

export interface MassEditing {
  /** The chosen products in the order of the taps; none at all while mass editing is off. */
  selected: number[] | null;
  /** What lies over the list: an explanation, a refusal, a change of all of them. */
  dialog?: 'start' | 'price' | 'sku' | 'offered' | 'full';
}
export const OFF: MassEditing = { selected: null };

/** As many can be changed at once. */
export const MOST = 30;

/** `done`: all that were chosen are changed. The answer may come after mass editing was turned off. */
export type Change = Partial<MassEditing> | { tapped: ProductRecord } | { done: true };

export function massEditing(state: MassEditing, change: Change): MassEditing {
  if ('done' in change) return state.selected ? { ...state, selected: [] } : state;
  if (!('tapped' in change)) return { ...state, ...change };
  const { id, offers } = change.tapped;
  const selected = state.selected ?? [];
  // Its price was promised to somebody.
  if (offers.some((offer) => offer.status === 'STATUS_LIVE' && isOfferOpen(offer)))
    return { ...state, dialog: 'offered' };
  if (selected.includes(id)) return { selected: selected.filter((one) => one !== id) };
  if (selected.length >= MOST) return { ...state, dialog: 'full' };
  return { selected: [...selected, id] };
}
