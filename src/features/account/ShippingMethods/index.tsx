/*
 * Sets up the page for shipping: its header, the form and the dialog with tips. The user's record
 * comes from the store and is requested when it has no id yet. The form is rendered once the
 * record is known, so its fields start from the saved address.
 */
import { useCallback, useState } from 'react';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ShippingForm } from './ShippingForm';
import { ShippingTips } from './ShippingTips';

/** The address from which a seller sends her parcels, and the carriers that she uses. */
export default function ShippingMethods() {
  const { backButton, firstTimeSelling = false } = useParams<'ShippingMethods'>();
  const [hasTips, showTips] = useState(false);
  // The back button gets its own target only if the route names one. The right button is memoised,
  // which gives the header the same function on each render; showTips is stable, so the empty
  // dependency list is enough.
  useHeader({
    title: 'Medios de envío',
    back: backButton && (() => navigate(backButton)),
    swipe: true,
    right: useCallback(() => <TipHeaderButton onPress={() => showTips(true)} />, []),
  });
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.userDetails);
  const isKnown = user.id !== undefined;
  // If a link has opened the app on this page, the user's record may not be loaded yet.
  const asked = useAnswer(isKnown ? undefined : 'user', async () => {
    // A failed request gives undefined instead of a record.
    const last = await dispatch(userDetails());
    return userDetails.done.match(last) ? last.userDetails : undefined;
  });
  // The answer is replaced by the user from the store, so the request contributes its progress or
  // failure and the store remains the one source of the address.
  return (
    <ScreenSafeArea>
      <Ready of={{ ...asked, answer: isKnown ? user : undefined }} partOfPage>
        {({ selling_address: saved }) => <ShippingForm saved={saved} firstTimeSelling={firstTimeSelling} />}
      </Ready>
      <ShippingTips visible={hasTips} onClose={() => showTips(false)} />
    </ScreenSafeArea>
  );
}
