import { useCallback, useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { NotYet } from '~/ui/layout/NotYet';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { useOwnRecord } from '../shared/useOwnRecord';
import { ShippingForm } from './ShippingForm';
import { ShippingTips } from './ShippingTips';

/** From where a seller's parcels leave, and who carries them. */
export default function ShippingMethods() {
  const { backButton, firstTimeSelling = false } = useParams<'ShippingMethods'>();
  const [hasTips, showTips] = useState(false);
  useHeader({
    title: 'Medios de envío',
    back: backButton && (() => navigate(backButton)),
    right: useCallback(() => <TipHeaderButton onPress={() => showTips(true)} />, []),
  });
  const { user, failed, retry } = useOwnRecord();
  return (
    <ScreenSafeArea>
      {user ? (
        <ShippingForm saved={user.selling_address} firstTimeSelling={firstTimeSelling} />
      ) : (
        <NotYet loading={!failed} onRetry={retry} />
      )}
      <ShippingTips visible={hasTips} onClose={() => showTips(false)} />
    </ScreenSafeArea>
  );
}
