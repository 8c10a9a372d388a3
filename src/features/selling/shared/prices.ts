import { validMinPrice } from '~/base/fieldRules';
import { terms } from '~/base/terms';
import type { SellDraft } from '~/state/sell/state';

/** Both in digits; empty until something is typed. */
export interface Prices {
  original: string;
  selling: string;
}

/** What was typed before. A showroom without a promotion leaves the selling price out. */
export function pricesOf(
  { originalPrice, sellingPrice }: Pick<SellDraft, 'originalPrice' | 'sellingPrice'>,
  isShowroom: boolean,
): Prices {
  const original = originalPrice ?? '';
  return { original, selling: isShowroom && sellingPrice === original ? '' : (sellingPrice ?? '') };
}

/** What stands in the field after a change: the first nine digits. A field that was emptied says 0. */
export const digitsOf = (text: string): string =>
  text.replace(/\D/g, '').slice(0, 9).replace(/^0+/, '') || '0';

interface Checked {
  /** What buyers pay. */
  price: string;
  isReady: boolean;
  /** Goes on after "El precio de venta". */
  error?: string;
  /** The earnings are counted from it. */
  counts: boolean;
}

const TOO_HIGH = 'debe ser menor al precio original. Ambos son obligatorios.';

export function checkPrices({ original, selling }: Prices, isShowroom: boolean): Checked {
  // A showroom without a promotion sells at its usual price.
  if (isShowroom && !Number(selling)) {
    const hasPrice = Number(original) > 0;
    const error = hasPrice ? validMinPrice(original) : undefined;
    return { price: original, counts: hasPrice, isReady: hasPrice && !error, error };
  }
  const counts = Number(selling) < Number(original);
  const tooHigh = original && !counts ? TOO_HIGH : undefined;
  const error = selling ? (validMinPrice(selling) ?? tooHigh) : undefined;
  return { price: selling, counts, isReady: counts && selling !== '' && !error, error };
}

/** The same for a product that is on sale: a missing price is wrong from the start. */
export function checkNewPrices(
  { original, selling }: Prices,
  isShowroom: boolean,
): Pick<Checked, 'price' | 'error'> {
  const isOnePrice = isShowroom && selling === original;
  const { price, isReady, error } = checkPrices({ original, selling: isOnePrice ? '' : selling }, isShowroom);
  // Here an emptied field stays empty: a 0 was typed.
  const isZero = selling !== '' && !Number(selling);
  return { price, error: isReady && !isZero ? undefined : (error ?? validMinPrice(selling) ?? TOO_HIGH) };
}

/** What the sale brings after the commission, a percentage; 0 while it isn't known. */
export const earningsOf = (
  { price, counts }: Pick<Checked, 'price' | 'counts'>,
  commission?: number | string,
): number => (counts && Number(price) * (1 - Number(commission) / 100)) || 0;

/** What of that is the seller's: half the price of a supplier's garment goes to the supplier. */
export const ownPart = (earnings: number, price: string, isSupplied: boolean): number =>
  Math.max(0, earnings - (isSupplied ? (Number(price) * terms.suppliersPart) / 100 : 0));
