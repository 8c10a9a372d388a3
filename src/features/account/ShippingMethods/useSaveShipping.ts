import { useNavigation } from '@react-navigation/native';
import { supportText } from '~/base/errorTexts';
import type { Send } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { setSellingAddress, userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { messageOf, TRY_AGAIN } from '../shared/refusal';

/**
 * Saves the address and its carriers. Then it goes back or, if the user is publishing her first product, on to
 * the next page that is needed for that.
 */
export function useSaveShipping(firstTimeSelling: boolean, send: Send) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasPaymentAccount = useAppSelector(({ auth }) => auth.statsPrivate?.hasPaymentAccount);

  const goOn = () => {
    if (!firstTimeSelling) return navigation.goBack();
    if (hasPaymentAccount) return navigate('ReviewAndPublish');
    navigate('PaymentMethods', { fromSellingFlow: true });
  };
  const save = async (sellingAddress: object, shippingCarrier: string[]) => {
    const last = await dispatch(setSellingAddress({ sellingAddress, shippingCarrier }));
    // The response may be empty. Then the saved address has to be loaded.
    if (setSellingAddress.done.match(last) && !last.payload.sellingAddress) await dispatch(userDetails());
    return last;
  };
  return (...address: Parameters<typeof save>) =>
    send('guardar tu dirección', save(...address), {
      onDone: goOn,
      news: 'Guardamos tu dirección',
      failure: (last) => ({ title: 'Error', message: supportText(messageOf(last)) ?? TRY_AGAIN }),
    });
}
