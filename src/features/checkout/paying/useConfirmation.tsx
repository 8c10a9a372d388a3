import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';
import { confirmOrder, failedElsewhere, isConfirming } from '~/state/checkout/paymentCreators';
import { paymentNow } from '~/state/checkout/paymentNow';
import { isFailure, isServersFault, isUnsure, type Outcome } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { goOn } from './goOn';
import { pay } from './pay';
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
 * the payment runs, the user can't go back. If a link or a notification has taken her away meanwhile, `PaymentFailure`
 * tells her that the payment has failed.
 */
export function useConfirmation({ title, payingTitle = title, back, swipe, onUnpaid }: PaymentPage) {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const [isPaying, setPaying] = useState(false);
  /** What to do when the buyer closes the error dialog, if nothing was paid. */
  const lead = useRef<() => void>(undefined);
  useHeader({ title: isPaying ? payingTitle : title, back: isPaying ? null : back, swipe });
  useBack(() => (isPaying ? undefined : back?.()), useInView() && (isPaying || !!back));

  const close = async () => {
    const { order } = getState().checkout;
    if (!order) return dispatch(startAgain());
    setPaying(true);
    const answer = await dispatch(paymentNow(order));
    if (answer.is === 'accepted') await dispatch(goOn(answer.purchase));
    else if (answer.is === 'unknown') dispatch(leaveToPurchases(answer.is));
    else lead.current?.();
    setPaying(false);
  };
  const { tell, dialog } = useErrorDialog(close);

  const fail = async (last: Outcome, groupId: number) => {
    const reason = navigation.isFocused() && isRefusal(last) ? await dispatch(whyRefused()) : undefined;
    if (!navigation.isFocused()) return dispatch(failedElsewhere({ groupId, isUnsure: isUnsure(last) }));
    lead.current = reason?.lead ?? onUnpaid;
    tell(last, reason ? { message: reason.message } : failure);
  };

  const confirm: Confirm = async (chosen, methodKey) => {
    const { order, completeProducts, paymentMethodAmount } = getState().checkout;
    if (!order) return dispatch(startAgain());
    // The buyer has pressed the button twice.
    if (isConfirming(order.id)) return;
    const body = {
      useRefunds: paymentMethodAmount.refunds > 0,
      useCredit: paymentMethodAmount.credit > 0,
      ...chosen,
    };
    setPaying(true);
    const last = await dispatch(pay(order, body, completeProducts, methodKey));
    if (confirmOrder.done.match(last)) await dispatch(goOn(last.payload, body));
    else if (isFailure(last) && !isSignedOut(last)) await fail(last, order.id);
    setPaying(false);
  };
  return { confirm, isPaying, dialog };
}
