import type { UserMedia } from './media';

export interface ProvinceRecord {
  id: number;
  name: string;
}

export interface LocalityRecord {
  id: number;
  name: string;
  state: ProvinceRecord;
}

/** A branch of a carrier, a locker or a pickup office. */
export interface CarrierBranchRecord {
  id: number;
  /** The name of an office has several lines, separated by `<br>`. */
  display_name: string;
  can_deliver: boolean;
  can_receive: boolean;
  is_locker: boolean;
  shipping_carrier: { id: number; name: string };
  address: {
    street: string;
    number: string;
    region: LocalityRecord;
    /** Both are numbers, sent as strings. */
    latitude?: string | null;
    longitude?: string | null;
  };
}

export interface CarrierRecord {
  id: number;
  name: 'Oca' | 'Correo Argentino' | 'OFFICE';
  display_name: string;
  media?: { default_small: string };
  instructions?: string | null;
  is_default: boolean;
  stores?: CarrierBranchRecord[];
}

export interface HomeAddress {
  street: string;
  number: string;
  additional?: string | null;
  postal_code: string;
  region: LocalityRecord;
}

/** Where a parcel goes: a home or a carrier's branch, one of the two. */
interface Destination {
  address?: HomeAddress | null;
  store?: CarrierBranchRecord | null;
}

/** A destination that the buyer saved. */
export interface AddressRecord extends Destination {
  id: number;
  alias?: string | null;
  first_name?: string | null;
  last_name?: string | null;
}

export interface NewAddress {
  address: { street: string; number: string; additional?: string; postalCode: string; region: number };
  user: { firstName: string; lastName: string; alias: string };
}

/** The branch and who collects there. */
export interface NewStore {
  store: number;
  firstName?: string;
  lastName?: string;
  personId?: string;
}

/** What it costs to send a seller's products to one destination. */
export interface ShippingEstimateEntry {
  seller: { id: number; type?: string | null; username: string; media?: UserMedia };
  products: { id: number }[];
  addressId: number;
  /** The carrier whose branch it is. Without a name the destination is a home. */
  address: { name?: CarrierRecord['name'] };
  /** 0 means free. Without a value no carrier delivers there. */
  estimate: { value?: number | null };
}

export type ShippingStatus =
  | 'STATUS_IDLE'
  | 'STATUS_PROCESSING'
  | 'STATUS_TRAVELING'
  | 'STATUS_FAILED_DELIVERY'
  | 'STATUS_WAITING_PICKUP'
  | 'STATUS_RECEIVED'
  | 'STATUS_UNDELIVERED';

export interface OrderShippingRecord {
  carrier: CarrierRecord;
  status: ShippingStatus;
  /** Only once there is a label. */
  ref_id?: string | null;
  /** The tracking number. */
  tn?: string | null;
  /** When the carrier got it. */
  delivered_date?: string | null;
  /** When the receiver got it. */
  received_date?: string | null;
  /** The branch that the sender chose. */
  origin_shipping_address?: { store: { display_name: string } } | null;
  destination_shipping_address: Destination;
}

export interface TrackingEvent {
  string: string;
  date: string;
}
