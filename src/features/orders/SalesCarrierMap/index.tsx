import { CarrierBranchesMap } from '~/blocks/branches/CarrierBranchesMap';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

/** Where the branches lie that take parcels, in the town that was chosen last. */
export default function SalesCarrierMap() {
  useHeader({ title: 'Sucursales' });
  const { carrierId } = useParams<'SalesCarrierMap'>();
  return (
    <ScreenSafeArea>
      <CarrierBranchesMap carrier={carrierId} use="deliver" />
    </ScreenSafeArea>
  );
}
