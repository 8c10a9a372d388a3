/*
 * Finds the purchase in progress that belongs to a payment reference, and renders a slip with the
 * amount still to be paid, or refuses with a 404.
 */
import { refuse } from '../core/refuse';
import type { Market } from '../data/model';
import { restOf } from '../trade/totals';
import { escape, page } from './layout';

/** The payment slip that a buyer shows at the counter of a cash network. */
export function slipPage({ underway }: Market, reference: string): Response {
  // Purchases without a payment, or whose payment has no page, are passed over even if the
  // reference matches.
  const purchase = [...underway].find(({ payment }) => payment?.page && payment.reference === reference);
  if (!purchase) throw refuse(404, 'Nothing is to be paid with this slip');
  const value = restOf(purchase).toLocaleString('es-AR', { style: 'currency', currency: 'ARS' });
  const lines = [
    `Monto: ${value}`,
    `Red: ${purchase.payment!.method}`,
    `Nro de referencia: ${reference}`,
    `Orden: ${purchase.id}`,
  ];
  const how = '<p>Mostrá este cupón en la caja y pagá en efectivo.</p>';
  return page('Cupón de pago', how + lines.map((line) => `<p><b>${escape(line)}</b></p>`).join(''));
}
