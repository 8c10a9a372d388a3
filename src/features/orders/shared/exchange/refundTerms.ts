import { isOfficePickup } from '~/base/orders/shipments';
import { money } from '~/base/orders/summary';
import type { OrderRecord } from '~/base/records/order';

const refund = 'El dinero de los productos comprados se te devolverá como crédito en cuenta para usar en ZOF';

/**
 * What the buyer gets back for an exchange, and who pays for the return. `sellerPays` is undefined until it is known
 * whose fault it is.
 */
export function refundTerms(order: OrderRecord, sellerPays?: boolean): string {
  if (isOfficePickup(order)) return `${refund}. El costo de este envío corre por tu cuenta.`;
  if (sellerPays) return `${refund}. La vendedora asume el costo de envío de esta devolución. `;
  // The server doesn't say what the return will cost. The price of the way there gives an idea of it.
  const cost = order.total_shippings_price;
  const example = cost ? ` (el de este pedido costó ${money(cost)})` : '';
  const terms = `${refund} y se te descontará el costo del envío del cambio${example}.`;
  if (sellerPays === false) return terms;
  return `${terms} Si llegó en mal estado o no es lo que compraste, lo paga la vendedora.`;
}
