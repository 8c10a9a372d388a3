import { destinationKinds, savedOfKind, type ShippingKind } from '~/base/purchase/destinations';
import type { AddressRecord, CarrierRecord } from '~/base/records/shipping';
import { openNew } from '~/navigation/navigation';

/** Leads to what she saved of a kind, or to a new one. `carriers` are the seller's. */
export function openShippingMethodEditor(
  kind: ShippingKind,
  saved: AddressRecord[],
  carriers: CarrierRecord[],
): void {
  const emptyList = savedOfKind(kind, saved).length === 0;
  if (kind === 'office' && emptyList) return openNew('PickupOptions');
  const selectedCarrier = carriers.find(({ name }) => name === destinationKinds[kind].carrier);
  openNew('ShippingAddressList', { addressType: kind, selectedCarrier, emptyList });
}
