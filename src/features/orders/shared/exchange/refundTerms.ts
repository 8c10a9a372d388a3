import { isOfficePickup } from '~/base/orders/shipments';
import { money } from '~/base/orders/summary';
import type { OrderRecord } from '~/base/records/order';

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
