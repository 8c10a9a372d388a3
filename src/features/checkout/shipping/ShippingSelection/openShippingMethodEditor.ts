import { destinationKinds, savedOfKind, type ShippingKind } from '~/base/purchase/destinations';
import type { AddressRecord, CarrierRecord } from '~/base/records/shipping';
import { openNew } from '~/navigation/navigation';

/**
 * Opens the buyer's saved destinations of one kind, or the page to add the first one. `carriers` are those of the
 * seller.
 */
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
