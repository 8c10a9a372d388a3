/*
 * Writes the label of a parcel as lines of text, turns them into a PDF and answers with it in
 * Base64. A return swaps sender and recipient, and without a shipment the label names the office
 * and has no address.
 */
import { pdf } from '../core/pdf';
import type { Order, Shipment, User } from '../data/model';

const fullName = ({ firstName, lastName }: User) => `${firstName} ${lastName}`.trim();

/**
 * A store wins over an address, and with neither the label has no line for the place.
 */
function placeOf({ address, store }: Shipment['to']): string[] {
  if (store) return [store.display_name.replaceAll('<br>', ' - ')];
  if (!address) return [];
  const { street, number, additional, postal_code, region } = address;
  return [
    `${street} ${number} ${additional ?? ''}`.trim(),
    `(${postal_code}) ${region.name}, ${region.state.name}`,
  ];
}

/** The shipping label of a parcel: a PDF, sent as Base64 text. */
export function label({ id, purchase, sales }: Order, shipment: Shipment | undefined, isReturn: boolean) {
  // An order with several sales shows the seller of the first one.
  const [from, to] = [sales[0]!.seller, purchase.buyer];
  const lines = [
    shipment?.carrier.display_name ?? 'Retiro en oficina',
    `Pedido ${id}${isReturn ? ' - Cambio' : ''}`,
    ...(shipment?.tracking ? [`Seguimiento ${shipment.tracking}`] : []),
    '',
    `Remitente: ${fullName(isReturn ? to : from)}`,
    `Destinatario: ${fullName(isReturn ? from : to)}`,
    ...(shipment ? placeOf(shipment.to) : []),
  ];
  return new Response(Buffer.from(pdf(lines)).toString('base64'), {
    headers: { 'Content-Type': 'text/plain' },
  });
}
