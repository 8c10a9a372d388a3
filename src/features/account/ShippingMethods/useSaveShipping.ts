import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { supportText } from '~/base/errorTexts';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { setSellingAddress, userDetails } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { messageOf, TRY_AGAIN } from '../shared/refusal';

/** Saves the address with its carriers, and leads back, or on to what is left before a first product is published. */
export function useSaveShipping(firstTimeSelling: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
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
    // Accepted without a word: what is saved now has to be asked for.
    if (setSellingAddress.done.match(last) && !last.payload.sellingAddress) await dispatch(userDetails());
    setSaving(false);
    if (isFailure(last)) {
      error.tell(last, { title: 'Error', message: supportText(messageOf(last)) ?? TRY_AGAIN });
    } else if (navigation.isFocused()) goOn();
  };
  return { save, isSaving, errorDialog: error.dialog };
}
