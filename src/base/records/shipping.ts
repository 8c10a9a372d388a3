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
  /** Of an office: lines separated by `<br>`. */
  display_name: string;
  can_deliver: boolean;
  can_receive: boolean;
  is_locker: boolean;
  shipping_carrier: { id: number; name: string };
  /** Latitude and longitude are numbers as text. */
  address: { street: string; number: string; region: LocalityRecord; latitude: string; longitude: string };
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
