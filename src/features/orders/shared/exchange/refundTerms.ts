import { blamesSeller } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import { money } from '~/base/orders/summary';
import type { OrderRecord } from '~/base/records/order';
import type { ProductBeingChanged } from '~/state/order/state';

const refund = 'El dinero de los productos comprados se te devolverá como crédito en cuenta para usar en ZOF';

/** What the buyer gets back for an exchange, and who pays for the return. */
export function refundTerms(order: OrderRecord, sellerPays = false): string {
  if (isOfficePickup(order)) return `${refund}. El costo de este envío corre por tu cuenta.`;
  if (sellerPays) return `${refund}. La vendedora asume el costo de envío de esta devolución. `;
  return `${refund} y se te descontará el costo del envío del cambio.`;
}

/**
 * Gives the buyer an idea of what the return will cost. The server doesn't say it before, but it says what the way there
 * has cost. Empty if that was free.
 */
export const exampleOfCost = ({ total_shippings_price: cost }: OrderRecord): string =>
  cost ? `El envío de este pedido costó ${money(cost)}.` : '';

/** What the buyer would get back for these products, as far as it can be known before the return is sent. */
export function expectedRefund(order: OrderRecord, chosen: ProductBeingChanged[]): string {
  const paid = chosen.reduce((sum, { buying_price }) => sum + buying_price, 0);
  const { total_shippings_price: cost = 0 } = order;
  if (isOfficePickup(order)) return `Te devolveríamos ${money(paid)}.`;
  if (chosen.some(({ motive }) => blamesSeller(motive)))
    return `Te devolveríamos ${money(paid)}, si confirmamos el problema.`;
  if (!cost) return `Te devolveríamos ${money(paid)}, menos el envío del cambio.`;
  return paid > cost
    ? `Te devolveríamos unos ${money(paid - cost)}.`
    : `No te devolveríamos nada: el envío del cambio cuesta unos ${money(cost)}.`;
}
