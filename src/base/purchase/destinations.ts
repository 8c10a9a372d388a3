import { inOneLine } from '../labels/shipping';
import type { AddressRecord, CarrierBranchRecord, CarrierRecord, HomeAddress } from '../records/shipping';

export type ShippingKind = 'oca' | 'ca' | 'address' | 'office';

interface DestinationKind {
  /** Whose branches they are; a home is nobody's. */
  carrier?: CarrierRecord['name'];
  title: string;
  /** The title once it is chosen, where that is another one. */
  chosen?: string;
  /** Leads to those that she saved, or to a new one. */
  link: string;
  /** The same while she has saved none. */
  firstLink?: string;
}

/** Where parcels can go, in the order in which it is offered while no prices are known. */
export const destinationKinds: Record<ShippingKind, DestinationKind> = {
  oca: { carrier: 'Oca', title: 'Retiro en punto de entrega OCA', link: 'Elegir nueva sucursal' },
  ca: {
    carrier: 'Correo Argentino',
    title: 'Retiro en punto de entrega Correo Argentino',
    link: 'Elegir nueva sucursal',
  },
  address: {
    title: 'Enviar a domicilio',
    chosen: 'Envío a domicilio',
    link: 'Cargar o elegir otro domicilio',
    firstLink: 'Cargar dirección de envío',
  },
  office: { carrier: 'OFFICE', title: 'Retiro en oficina', link: 'Agregar autorización para retiro' },
};
export const shippingKinds = Object.keys(destinationKinds) as ShippingKind[];

/** Goes by the kind's own name or by its carrier's. */
export const kindNamed = (name: string | undefined): ShippingKind | undefined =>
  shippingKinds.find((kind) => name && [kind, destinationKinds[kind].carrier].some((own) => own === name));

export const kindOf = ({ address, store }: AddressRecord): ShippingKind | undefined =>
  address ? 'address' : kindNamed(store?.shipping_carrier.name);

export const ofKind = (kind: ShippingKind | undefined, saved: AddressRecord[]): AddressRecord[] =>
  saved.filter((destination) => kindOf(destination) === kind);

/** An office's name is a text of several lines. */
export const officeLines = ({ display_name }: CarrierBranchRecord): string[] => display_name.split('<br>');

/** What she calls it, else what its carrier does. */
export const getName = ({ alias, store }: AddressRecord): string =>
  alias || (store && officeLines(store)[0]) || '';

/** Where one seller's products go, with what is told of it. */
export type ChosenPlace =
  | { type: 'oca' | 'ca'; methodInfo: CarrierBranchRecord | null }
  | { type: 'address'; methodInfo: HomeAddress | null }
  | { type: 'office'; methodInfo: AddressRecord | null };

export function placeChosen(type: ShippingKind, to: AddressRecord | null): ChosenPlace {
  if (type === 'address') return { type, methodInfo: to?.address ?? null };
  if (type === 'office') return { type, methodInfo: to };
  return { type, methodInfo: to?.store ?? null };
}

type Place = Pick<HomeAddress, 'street' | 'number' | 'additional' | 'region'>;

/** `beforeTown` stands where nothing is known but street and number. */
export function addressLines({ street, number, additional, region }: Place, beforeTown = ', '): string[] {
  const house = `${street} ${number}`;
  const line = additional ? `${house} - ${additional}, ` : house + beforeTown;
  return [line + region.name, region.state?.name].filter(Boolean);
}

/** What a card tells of a destination, line by line; nothing while none is chosen. */
export function placeLines({ type, methodInfo }: ChosenPlace, beforeTown?: string): string[] {
  if (!methodInfo) return [];
  if (type === 'address') return addressLines(methodInfo, beforeTown);
  if (type !== 'office') return methodInfo.address.street ? addressLines(methodInfo.address) : [];
  const { store } = methodInfo;
  return store ? [inOneLine(store.display_name), `${methodInfo.first_name} ${methodInfo.last_name}`] : [];
}
