import { CarrierBranchesMap } from '~/blocks/branches/CarrierBranchesMap';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

/** A map of the branches that accept parcels, in the locality that the user has chosen on the page below. */
export default function SalesCarrierMap() {
  useHeader({ title: 'Sucursales' });
  const { carrierId } = useParams<'SalesCarrierMap'>();
  return (
    <ScreenSafeArea>
      <CarrierBranchesMap carrier={carrierId} use="deliver" />
    </ScreenSafeArea>
  );
}
