import type { TicketRecord } from '~/base/records/support';
import { stamp } from '../core/clock';
import type { Ticket } from './model';

/** Reasons to write to the help desk: group, code and label; "-" can no longer be chosen. */
const reasons = `
Compras: compra_no_llega Mi compra no llega
Compras: compra_cambio Quiero hacer un cambio
Compras: compra_pago Tengo un problema con un pago
Ventas: venta_envio No sé cómo despachar mi venta
Ventas: venta_cobro Quiero cobrar mis ventas
Ventas: venta_publicacion Me rechazaron una publicación
Mi cuenta: cuenta_datos Quiero cambiar mis datos
Mi cuenta: -cuenta_facebook Entraba con otra red social
`;

export const ticketOptions = reasons
  .trim()
  .split('\n')
  .map((line) => {
    const [, group = '', retired, value = '', name = ''] = /^([^:]+): (-?)(\w+) (.+)$/.exec(line) ?? [];
    return { name, value, group, selectable: !retired };
  });

export const ticketRecord = ({
  id,
  requester,
  status,
  subject,
  option,
  order,
  updated,
}: Ticket): TicketRecord => ({
  id,
  status,
  subject,
  updated_at: stamp(updated),
  requester_id: requester.id,
  fields: [
    { name: 'order', value: order },
    { name: 'option', value: option },
  ],
});
