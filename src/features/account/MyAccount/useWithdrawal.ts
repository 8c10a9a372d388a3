import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { createWithdrawal } from '~/state/myAccount/creators';

export const LEAST_WITHDRAWAL = 300;

/** Whole pesos, written with digits alone. */
export const canWithdraw = (text: string, ready: number) =>
  /^\d+$/.test(text) && Number(text) >= LEAST_WITHDRAWAL && Number(text) <= ready;

/** Asks the server for a withdrawal and leads to the PIN that it waits for. There is one at a time. */
export function useWithdrawal(onOther: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const email = useAppSelector(({ auth }) => auth.statsPrivate?.email);
  const [isSending, setSending] = useState(false);
  const error = useErrorDialog();

  const withdraw = async (amount: string) => {
    setSending(true);
    const last = await dispatch(createWithdrawal(amount));
    const now = isFailure(last) && (await dispatch(callStatsPrivate()));
    setSending(false);
    if (!navigation.isFocused()) return;
    if (now)
      return callStatsPrivate.done.match(now) && now.statsPrivate.withraw_pending ? onOther() : error.show();
    const request = pinRequest.action('retiro', email, { withdrawalAmount: amount });
    navigate('Auth', { screen: 'Validate', params: request });
  };
  return { withdraw, isSending, errorDialog: error.dialog };
}
