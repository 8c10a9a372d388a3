/*
 * Turns the branches in the store that suit `use` into pins. It requests nothing itself, so until
 * they are loaded it shows the empty state.
 */
import { inOneLine } from '~/base/labels/shipping';
import { PinMap } from '~/platform/PinMap';
import { placed } from '~/platform/pins';
import { useAppSelector } from '~/state/hooks';
import { EmptyState } from '~/ui/layout/EmptyState';
import { branchesFor, type BranchUse } from './usePlaces';

interface CarrierBranchesMapProps {
  carrier: number | undefined;
  use: BranchUse;
}

/** A map with the carrier's branches in the locality that the user chose last. */
export function CarrierBranchesMap({ carrier, use }: CarrierBranchesMapProps) {
  // Without a carrier the key is 0. A key without an entry counts as no branches below.
  const branches = useAppSelector(({ shipping }) => shipping.carrierStores[carrier ?? 0]);
  const pins = branchesFor(use, branches ?? []).map(({ display_name, address }) => ({
    title: inOneLine(display_name),
    ...address,
  }));
  return placed(pins).length > 0 ? <PinMap pins={pins} /> : <EmptyState />;
}
