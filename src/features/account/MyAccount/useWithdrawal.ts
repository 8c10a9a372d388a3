import { useState } from 'react';
import { formatCurrency } from '~/base/money';
import { terms } from '~/base/terms';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
import { navigate } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { createWithdrawal } from '~/state/myAccount/creators';

/** What is wrong with the typed amount. Undefined if it can be withdrawn. */
export function amountError(digits: string, ready: number): string | undefined {
  if (!/^\d+$/.test(digits)) return 'Ingresá solo números, sin decimales ni signos';
  if (Number(digits) < terms.leastWithdrawal) return `Podés retirar desde $${terms.leastWithdrawal}`;
  return Number(digits) > ready ? `Podés retirar hasta $${formatCurrency(ready)}` : undefined;
}

/**
 * Requests a withdrawal and opens the page for the PIN that confirms it. Only one withdrawal can be in process:
 * `onOther` is called if there already is one.
 */
export function useWithdrawal(onOther: () => void) {
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const email = useAppSelector(({ auth }) => auth.statsPrivate?.email);
  const [isSending, setSending] = useState(false);
  const error = useErrorDialog();

  const withdraw = async (amount: string) => {
    setSending(true);
    const last = await whileHere(createWithdrawal(amount));
    const now = isFailure(last) && (await dispatch(callStatsPrivate()));
    setSending(false);
    if (now)
      return callStatsPrivate.done.match(now) && now.statsPrivate.withraw_pending
        ? onOther()
        : error.tell(last);
    if (!last.body) return;
    const request = pinRequest.action('retiro', email, { withdrawalAmount: amount });
    navigate('Auth', { screen: 'Validate', params: request });
  };
  return { withdraw, isSending, errorDialog: error.dialog };
}
