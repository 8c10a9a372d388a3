import { validMinPrice } from '~/base/fieldRules';
import { terms } from '~/base/terms';
import type { SellDraft } from '~/state/sell/state';

/** Both prices consist of digits, or are empty until the seller types them. */
export interface Prices {
  original: string;
  selling: string;
}

/**
 * The prices in the draft. A showroom can leave the selling price out: then the draft has the same price twice, but
 * the field is empty.
 */
export function typedPrices(
  { originalPrice, sellingPrice }: Pick<SellDraft, 'originalPrice' | 'sellingPrice'>,
  isShowroom: boolean,
): Prices {
  const original = originalPrice ?? '';
  return { original, selling: isShowroom && sellingPrice === original ? '' : (sellingPrice ?? '') };
}

/** The digits of a text that was typed into a price field, nine at most. An emptied field becomes "0". */
export const digitsOf = (text: string): string =>
  text.replace(/\D/g, '').slice(0, 9).replace(/^0+/, '') || '0';

interface Checked {
  /** The price for buyers. */
  price: string;
  isReady: boolean;
  /** The end of a sentence that starts with "El precio de venta". */
  error?: string;
  /** Whether the earnings can be calculated from the price. */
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

/** Checks the prices of a published product. Here a missing price is an error from the start. */
export function checkNewPrices(
  { original, selling }: Prices,
  isShowroom: boolean,
): Pick<Checked, 'price' | 'error'> {
  const isOnePrice = isShowroom && selling === original;
  const { price, isReady, error } = checkPrices({ original, selling: isOnePrice ? '' : selling }, isShowroom);
  // On this page an emptied field stays empty, so a 0 was typed by the seller.
  const isZero = selling !== '' && !Number(selling);
  return { price, error: isReady && !isZero ? undefined : (error ?? validMinPrice(selling) ?? TOO_HIGH) };
}

/** The price minus the commission, which is a percentage. Returns 0 while the commission isn't known. */
export const earningsOf = (
  { price, counts }: Pick<Checked, 'price' | 'counts'>,
  commission?: number | string,
): number => (counts && Number(price) * (1 - Number(commission) / 100)) || 0;

/**
 * The part of the earnings that the seller keeps. If the garment is a supplier's, the supplier gets a part of its price
 * (`terms.suppliersPart`), not of the earnings.
 */
export const ownPart = (earnings: number, price: string, isSupplied: boolean): number =>
  Math.max(0, earnings - (isSupplied ? (Number(price) * terms.suppliersPart) / 100 : 0));
