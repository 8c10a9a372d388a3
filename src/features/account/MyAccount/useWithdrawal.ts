import { useStore } from 'react-redux';
import { formatCurrency } from '~/base/money';
import { terms } from '~/base/terms';
import { useSending } from '~/blocks/sending/useSending';
import { pinRequest } from '~/navigation/pinValidation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { createWithdrawal } from '~/state/myAccount/creators';
import type { AppStore } from '~/state/store';
import { pinPage } from '~/blocks/sending/pinPage';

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
  const { dispatch, getState } = useStore() as AppStore;
  const { typed, change, send, isSending } = useSending('withdrawal', { amount: '' });

  const create = async (amount: string) => {
    const last = await createWithdrawal(amount);
    if (isFailure(last)) await dispatch(callStatsPrivate());
    return last;
  };
  const inProcess = {
    title: 'Ya tenés un retiro solicitado.',
    message: 'Te vamos a avisar cuando esté listo!',
    isFinal: true,
    show: onOther,
  };
  const withdraw = (amount: string) => {
    const { email } = getState().auth.statsPrivate ?? {};
    const request = pinRequest.action('retiro', email, { withdrawalAmount: amount });
    return send('pedir tu retiro', create(amount), {
      ...pinPage('Falta confirmar tu retiro', request),
      failure: () => (getState().auth.statsPrivate?.withraw_pending ? inProcess : undefined),
    });
  };
  return { text: typed.amount, type: (amount: string) => change({ amount }), withdraw, isSending };
}
