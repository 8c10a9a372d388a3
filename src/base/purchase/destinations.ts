import { inOneLine } from '../labels/shipping';
import type { AddressRecord, CarrierBranchRecord, CarrierRecord, HomeAddress } from '../records/shipping';

export type ShippingKind = 'oca' | 'ca' | 'address' | 'office';

interface DestinationKind {
  /** The carrier whose branches they are. A home has none. */
  carrier?: CarrierRecord['name'];
  title: string;
  /** The title after this kind was chosen, if it differs. */
  chosen?: string;
  /** The text of the link to the saved destinations of this kind, and to a new one. */
  link: string;
  /** The text of that link while the buyer has saved none. */
  firstLink?: string;
}

/** The kinds of destinations, in the order in which the buyer sees them until their prices are known. */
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

/** Finds a kind by its own name or by that of its carrier. */
export const kindByName = (name: string | undefined): ShippingKind | undefined =>
  shippingKinds.find((kind) => name && [kind, destinationKinds[kind].carrier].some((own) => own === name));

export const kindOf = ({ address, store }: AddressRecord): ShippingKind | undefined =>
  address ? 'address' : kindByName(store?.shipping_carrier.name);

export const savedOfKind = (kind: ShippingKind | undefined, saved: AddressRecord[]): AddressRecord[] =>
  saved.filter((destination) => kindOf(destination) === kind);

/** An office's name is a text of several lines. */
export const officeLines = ({ display_name }: CarrierBranchRecord): string[] => display_name.split('<br>');

/** The buyer's own name for a destination, or else the name of the branch. */
export const getName = ({ alias, store }: AddressRecord): string =>
  alias || (store && officeLines(store)[0]) || '';

/** The destination chosen for one seller's products, with the data that the app shows of it. */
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

/** `beforeTown` separates the house from the town if the address has no `additional`. */
export function addressLines({ street, number, additional, region }: Place, beforeTown = ', '): string[] {
  const house = `${street} ${number}`;
  const line = additional ? `${house} - ${additional}, ` : house + beforeTown;
  return [line + region.name, region.state?.name].filter(Boolean);
}

/** The lines that a card shows for a destination. Empty while none is chosen. */
export function placeLines({ type, methodInfo }: ChosenPlace, beforeTown?: string): string[] {
  if (!methodInfo) return [];
  if (type === 'address') return addressLines(methodInfo, beforeTown);
  if (type !== 'office') return methodInfo.address.street ? addressLines(methodInfo.address) : [];
  const { store } = methodInfo;
  return store ? [inOneLine(store.display_name), `${methodInfo.first_name} ${methodInfo.last_name}`] : [];
}
