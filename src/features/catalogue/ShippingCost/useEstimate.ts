import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { Id } from '~/base/address';
import { isFailure, isRefused } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { estimateShippingCost } from '~/state/product/creators';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileInView } from '~/blocks/useWhileInView';

const refusal = {
  title: 'Ups! El código postal que\ningresaste es incorrecto',
  message: 'Volvé a intentarlo!',
};

/** Requests the cost of sending a product to a postal code. Then the page closes, and the product's page shows it. */
export function useEstimate(productId: Id) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileInView = useWhileInView();
  const error = useErrorDialog();
  const [code, setCode] = useState('');
  const [loading, setLoading] = useState(false);

  const isWhole = /^\d{4}$/.test(code);
  const type = (text: string) => {
    if (/^\d*$/.test(text)) setCode(text);
  };
  const submit = async () => {
    if (!isWhole || loading) return;
    Keyboard.dismiss();
    setLoading(true);
    const last = await whileInView(dispatch(estimateShippingCost([productId], code)));
    // A response without a cost means that no carrier delivers there.
    const isKnown = estimateShippingCost.done.match(last) && last.payload.shippingCost !== null;
    // `loading` stays true until the page has closed.
    if (isKnown) return navigation.goBack();
    setLoading(false);
    // Unless the server has refused the postal code, it may be right.
    const isUnclear = isFailure(last) && !isRefused(last);
    error.tell(last, isUnclear ? undefined : refusal);
  };
  return { code, type, isWhole, loading, submit, errorDialog: error.dialog };
}
