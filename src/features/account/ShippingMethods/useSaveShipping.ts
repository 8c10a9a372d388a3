import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { supportText } from '~/base/errorTexts';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useIsHere } from '~/blocks/useWhileHere';
import { navigate } from '~/navigation/navigation';
import { setSellingAddress, userDetails } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { messageOf, TRY_AGAIN } from '../shared/refusal';

/**
 * Saves the address and its carriers. Then it goes back or, if the user is publishing her first product, on to
 * the next page that is needed for that. `save` resolves to whether it succeeded.
 */
export function useSaveShipping(firstTimeSelling: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isHere = useIsHere();
  const hasPaymentAccount = useAppSelector(({ auth }) => auth.statsPrivate?.hasPaymentAccount);
  const [isSaving, setSaving] = useState(false);
  const error = useErrorDialog();

  const goOn = () => {
    if (!firstTimeSelling) return navigation.goBack();
    if (hasPaymentAccount) return navigate('ReviewAndPublish');
    navigate('PaymentMethods', { fromSellingFlow: true });
  };
  const save = async (sellingAddress: object, shippingCarrier: string[]) => {
    setSaving(true);
    const last = await dispatch(setSellingAddress({ sellingAddress, shippingCarrier }));
    // The response may be empty. Then the saved address has to be loaded.
    if (setSellingAddress.done.match(last) && !last.payload.sellingAddress) await dispatch(userDetails());
    setSaving(false);
    if (isFailure(last)) {
      error.tell(last, { title: 'Error', message: supportText(messageOf(last)) ?? TRY_AGAIN });
    } else if (isHere()) goOn();
    return !isFailure(last);
  };
  return { save, isSaving, errorDialog: error.dialog };
}
