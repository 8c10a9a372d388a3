import { CarrierBranchesMap } from '~/blocks/branches/CarrierBranchesMap';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';

/** Where the branches lie from which she can choose. */
export default function CartShippingMethodMap() {
  useHeader({ title: 'Sucursales' });
  const { carrierId } = useParams<'CartShippingMethodMap'>();
  return (
    <ScreenSafeArea>
      <CarrierBranchesMap carrier={carrierId} use="receive" />
    </ScreenSafeArea>
  );
}
