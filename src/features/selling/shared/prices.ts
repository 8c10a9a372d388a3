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
}

const TOO_HIGH = 'debe ser menor al precio original. Ambos son obligatorios.';

export function checkPrices({ original, selling }: Prices, isShowroom: boolean): Checked {
  // A showroom without a promotion sells at its usual price.
  if (isShowroom && !Number(selling)) {
    const hasPrice = Number(original) > 0;
    const error = hasPrice ? validMinPrice(original) : undefined;
    return { price: original, isReady: hasPrice && !error, error };
  }
  const isLower = Number(selling) < Number(original);
  const tooHigh = Number(original) && !isLower ? TOO_HIGH : undefined;
  const error = selling ? (validMinPrice(selling) ?? tooHigh) : undefined;
  return { price: selling, isReady: isLower && selling !== '' && !error, error };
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

/** Says which price is missing once the seller has typed the other one. A showroom can leave the selling price out. */
export function missingPrice({ original, selling }: Prices, isShowroom: boolean): string | undefined {
  const [hasOriginal, hasSelling] = [original, selling].map((price) => Number(price) > 0);
  if (hasSelling && !hasOriginal) return 'Falta el precio original';
  return hasOriginal && !hasSelling && !isShowroom ? 'Falta el precio de venta' : undefined;
}

/**
 * What the seller gets of a price after the commission, which is a percentage. If the garment is a supplier's, the
 * supplier gets `terms.suppliersPart` of the price. Returns 0 while the commission isn't known.
 */
export function earningsOf(price: string, commission?: number | string, isSupplied = false): number {
  const part = 100 - Number(commission) - (isSupplied ? terms.suppliersPart : 0);
  return Math.max(0, (Number(price) * part) / 100) || 0;
}
