/*
 * Lists the steps for a return by carrier and states who bears its cost.
 */
import type { OrderRecord } from '~/base/records/order';
import { refundTerms } from '../shared/exchange/refundTerms';
import { ReturnCostLink } from '../shared/exchange/ReturnCostLink';
import { Step, Title, Warning } from './texts';

export function ByCarrier({ order }: { order: OrderRecord }) {
  // Without a change_status or a punishment in it this is false. The terms are then worded for a
  // buyer who pays, and the link about the cost of the return appears.
  const sellerPays = !!order.change_status?.punishment;
  return (
    <>
      <Title>¿Cómo envío el cambio?</Title>
      <Step>Enviá tu producto de vuelta a la vendedora.</Step>
      <Step>Tenés 3 días hábiles para imprimir la etiqueta de envío y despachar el paquete.</Step>
      <Step>Si no se envía el cambio antes de esta fecha, la solicitud queda sin efecto.</Step>
      <Warning>Importante!</Warning>
      <Step>{refundTerms(order, sellerPays)}</Step>
      {!sellerPays && <ReturnCostLink style={{ alignItems: 'center' }} />}
    </>
  );
}
