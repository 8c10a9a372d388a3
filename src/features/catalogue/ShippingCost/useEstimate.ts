import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { Id } from '~/base/address';
import { isServersFault } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { estimateShippingCost } from '~/state/product/creators';
import { useErrorDialog } from '~/blocks/useErrorDialog';

const refusal = {
  title: 'Ups! El código postal que\ningresaste es incorrecto',
  message: 'Volvé a intentarlo!',
};

/** Asks what it costs to send a product to a postal code. The product's page shows the answer: this one closes. */
export function useEstimate(productId?: Id) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const error = useErrorDialog();
  const [code, setCode] = useState('');
  const [loading, setLoading] = useState(false);

  const isWhole = /^\d{4}$/.test(code);
  const type = (text: string) => {
    if (/^\d*$/.test(text)) setCode(text);
  };
  const submit = async () => {
    if (!isWhole || loading || productId === undefined) return;
    Keyboard.dismiss();
    setLoading(true);
    const last = await dispatch(estimateShippingCost([productId], code));
    // Whoever has left meanwhile stays where she is.
    if (!navigation.isFocused()) return setLoading(false);
    // An answer without a cost: nobody sends there.
    const isKnown = estimateShippingCost.done.match(last) && last.payload.shippingCost !== null;
    // It stays busy while it slides away.
    if (isKnown) return navigation.goBack();
    setLoading(false);
    // Nor does a session that has ended make her code wrong.
    const isToBlame = !isServersFault(last) && last.meta?.status !== 401;
    error.show(isToBlame ? refusal : undefined);
  };
  return { code, type, isWhole, loading, submit, errorDialog: error.dialog };
}
