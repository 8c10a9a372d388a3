import { useCallback, useState } from 'react';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { NotYet } from '~/ui/layout/NotYet';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ShippingForm } from './ShippingForm';
import { ShippingTips } from './ShippingTips';

/** From where a seller's parcels leave, and who carries them. */
export default function ShippingMethods() {
  const { backButton, firstTimeSelling = false } = useParams<'ShippingMethods'>();
  const [hasTips, showTips] = useState(false);
  useHeader({
    title: 'Medios de envío',
    back: backButton && (() => navigate(backButton)),
    swipe: true,
    right: useCallback(() => <TipHeaderButton onPress={() => showTips(true)} />, []),
  });
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.userDetails);
  const isKnown = user.id !== undefined;
  // Opened by a link, the page may come before the user's record.
  const { failed, retry } = useAnswer(isKnown ? undefined : 'user', async () => {
    const last = await dispatch(userDetails());
    return userDetails.done.match(last) ? last.userDetails : undefined;
  });
  return (
    <ScreenSafeArea>
      {isKnown ? (
        <ShippingForm saved={user.selling_address} firstTimeSelling={firstTimeSelling} />
      ) : (
        <NotYet loading={!failed} onRetry={retry} />
      )}
      <ShippingTips visible={hasTips} onClose={() => showTips(false)} />
    </ScreenSafeArea>
  );
}
