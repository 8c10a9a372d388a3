import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';
import { confirmOrder, findPayment, isUnpaid } from '~/state/checkout/paymentCreators';
import { isFailure, isServersFault, isUnsure, type Outcome } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { goOn } from './goOn';
import { pay, type How } from './pay';
import { leaveToPurchases, startAgain } from './startAgain';
import { whyRefused } from './whyRefused';

interface PaymentPage {
  title: string;
  /** Shown instead of `title` while the payment runs. */
  payingTitle?: string;
  /** Called by the back arrow and the back key instead of going back one page. */
  back?: () => void;
  /** Whether the user can go back by swiping. By default she can, unless `back` is given. */
  swipe?: boolean;
  /**
   * Called when the buyer has closed the error dialog, if nothing was paid. Without `onUnpaid` she stays on the
   * page and can try again.
   */
  onUnpaid?: () => void;
}

/** `how` is what the request says about the way to pay, `methodKey` the marketing services' name for it, or "". */
type Confirm = (how: Partial<ConfirmOrderRequest>, methodKey: string) => Promise<void>;

const failure = {
  title: 'Error',
  message: 'Hubo un error confirmando la compra, vuelve a intentarlo.',
  extra: (
    <ZofText fontSize={14} style={{ textAlign: 'center' }}>
      Si el error persiste por favor contáctanos.
    </ZofText>
  ),
};

/** The session has expired. The user reads that on the sign-in page, so there is no dialog about it here. */
const isSignedOut = ({ meta }: Outcome) => meta?.status === 401;

/** The server has refused the payment, and would refuse the same request again. */
const isRefusal = (last: Outcome) => isFailure(last) && !isServersFault(last) && !isUnsure(last);

/**
 * For every page that pays a purchase. It sets the header of the page and returns `confirm`, which pays. While
 * the payment runs, the user can't go back.
 */
export function useConfirmation({ title, payingTitle = title, back, swipe, onUnpaid }: PaymentPage) {
  const { dispatch, getState } = useStore() as AppStore;
  const [isPaying, setPaying] = useState(false);
  /** The payment that failed, and what to do when the buyer closes the error dialog. */
  const failed = useRef<{ how: How; lead?: () => void }>(undefined);
  useHeader({ title: isPaying ? payingTitle : title, back: isPaying ? null : back, swipe });
  useBack(() => (isPaying ? undefined : back?.()), useInView() && (isPaying || !!back));

  /**
   * After an error, finds out whether the payment was accepted all the same. If it was, the next page opens. If
   * that can't be found out, the user's purchases open. If nothing was paid, `onNothing` is called.
   */
  const lookAgain = async (how: How, onNothing: () => unknown) => {
    const { order } = getState().checkout;
    if (!order) return dispatch(startAgain());
    const last = await dispatch(findPayment(order.id, ...how));
    if (confirmOrder.done.match(last)) await dispatch(goOn(last.payload));
    else if (isUnpaid(last)) await onNothing();
    else if (isFailure(last) && !isSignedOut(last)) dispatch(leaveToPurchases());
    return undefined;
  };
  const close = async () => {
    const { how, lead } = failed.current!;
    setPaying(true);
    await lookAgain(how, () => lead?.());
    setPaying(false);
  };
  const { tell, dialog } = useErrorDialog(close);
  const fail = (last: Outcome, how: How, reason?: { message: string; lead: () => void }) => {
    failed.current = { how, lead: reason?.lead ?? onUnpaid };
    tell(last, reason ? { message: reason.message } : failure);
  };

  const confirm: Confirm = async (chosen, methodKey) => {
    const { order, completeProducts, paymentMethodAmount, isConfirming } = getState().checkout;
    // The buyer has pressed the button twice.
    if (isConfirming) return;
    if (!order) return dispatch(startAgain());
    const body = {
      useRefunds: paymentMethodAmount.refunds > 0,
      useCredit: paymentMethodAmount.credit > 0,
      ...chosen,
    };
    const how: How = [body, completeProducts, methodKey];
    setPaying(true);
    const last = await dispatch(pay(order, ...how));
    if (confirmOrder.done.match(last)) await dispatch(goOn(last.payload));
    else if (isFailure(last) && !isSignedOut(last)) {
      if (isRefusal(last)) await lookAgain(how, async () => fail(last, how, await dispatch(whyRefused())));
      else fail(last, how);
    }
    setPaying(false);
  };
  return { confirm, isPaying, dialog };
}
