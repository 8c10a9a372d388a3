import { supportText } from '~/base/errorTexts';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';

export const lostDiscount = {
  title: 'Volvé a aplicar tu descuento',
  message: 'Cambió el envío, y el descuento se calcula con él.',
};
export const lostDestination = {
  message: 'Ya no podemos enviar tu compra al destino que elegiste. Elegí otro para seguir.',
};
export const usedDiscount = {
  message: 'El descuento ya no se puede usar en esta compra. Lo sacamos: mirá el total antes de pagar.',
};

/** For a purchase that costs something else than the buyer has read. */
export const newTotal = (now: number, before: number) => ({
  title: 'Cambió el total de tu compra',
  message: `Ahora es $${formatCurrency(now)} (antes $${formatCurrency(before)}).`,
});

/** For products that somebody else has bought, or that the seller has taken off sale. */
export const goneText = (products: Pick<ProductRecord, 'title'>[]): string => {
  const titles = products.map(({ title }) => `“${title}”`).join(', ');
  return `${titles} ya no ${products.length > 1 ? 'están' : 'está'} a la venta.`;
};

const says = (said: unknown, text: string) => (said as { message?: unknown } | null)?.message === text;

/**
 * The reason why the server refuses to make a purchase, as a text for the buyer. Undefined if the server's reason
 * wouldn't help her.
 */
export function refusalText(error: unknown): string | undefined {
  if (!Array.isArray(error)) return supportText((error as { message?: unknown } | null)?.message);
  if (error.includes('Seller is Sanctioned')) {
    return 'Este producto por el momento no puede comprarse porque la vendedora está sancionada para vender';
  }
  const isSamePhone = error.some((one) => says(one, 'Buyer and seller with the same deviceToken'));
  return isSamePhone ? 'La compra no puede ser processada' : undefined;
}
