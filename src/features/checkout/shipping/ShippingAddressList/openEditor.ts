import type { ShippingKind } from '~/base/purchase/destinations';
import type { CarrierRecord } from '~/base/records/shipping';
import { openNew } from '~/navigation/navigation';

/** Opens the page where the buyer can add a destination of this kind. */
export function openEditor(kind: ShippingKind | undefined, carrier: CarrierRecord | undefined): void {
  if (kind === 'address') openNew('CartShippingMethodAddAddress');
  else if (kind === 'office') openNew('PickupOptions');
  else openNew('CartShippingMethodCarrier', { carrier });
}
