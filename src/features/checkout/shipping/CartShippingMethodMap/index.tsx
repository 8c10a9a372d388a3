import { CarrierBranchesMap } from '~/blocks/branches/CarrierBranchesMap';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

/** A map of the branches in the locality that the buyer has chosen on the page below. */
export default function CartShippingMethodMap() {
  useHeader({ title: 'Sucursales' });
  const { carrierId } = useParams<'CartShippingMethodMap'>();
  return (
    <ScreenSafeArea>
      <CarrierBranchesMap carrier={carrierId} use="receive" />
    </ScreenSafeArea>
  );
}
