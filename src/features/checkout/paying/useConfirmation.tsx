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
  /** In place of the title while the payment runs. */
  payingTitle?: string;
  /** What the arrow and the back key do instead of going back one page. */
  back?: () => void;
  /** Whether the page can be swiped away; as a rule it can where the arrow goes back one page. */
  swipe?: boolean;
  /** Where "OK" under the error leads once it is known that nothing was paid. Without it the buyer chooses again. */
  onUnpaid?: () => void;
}

/** How it is paid, as the server and as the marketing services call it; those may go without. */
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

/** She reads that on the page where she signs in. */
const isSignedOut = ({ meta }: Outcome) => meta?.status === 401;

/** The server took no payment, and will take none if it is asked the same again. */
const isRefusal = (last: Outcome) => isFailure(last) && !isServersFault(last) && !isUnsure(last);

/** The header of a page that pays the purchase, and the payment: from the tap to its outcome there is no way back. */
export function useConfirmation({ title, payingTitle = title, back, swipe, onUnpaid }: PaymentPage) {
  const { dispatch, getState } = useStore() as AppStore;
  const [isPaying, setPaying] = useState(false);
  /** How it was to be paid, and where "OK" under the error leads. */
  const failed = useRef<{ how: How; lead?: () => void }>(undefined);
  useHeader({ title: isPaying ? payingTitle : title, back: isPaying ? null : back, swipe });
  useBack(() => (isPaying ? undefined : back?.()), useInView() && (isPaying || !!back));

  /** Looks what became of a payment that failed, and leads on where it was taken or nobody can tell. */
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
    // The second half of a double tap.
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
