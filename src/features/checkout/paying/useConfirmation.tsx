import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';
import { confirmOrder, findPayment, isUnpaid } from '~/state/checkout/paymentCreators';
import { isFailure, type Outcome } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { goOn } from './goOn';
import { leaveToPurchases, startAgain } from './startAgain';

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

/** The header of a page that pays the purchase, and the payment: from the tap to its outcome there is no way back. */
export function useConfirmation({ title, payingTitle = title, back, swipe, onUnpaid }: PaymentPage) {
  const { dispatch, getState } = useStore() as AppStore;
  const [isPaying, setPaying] = useState(false);
  const [failed, setFailed] = useState<Parameters<typeof confirmOrder>>();
  useHeader({ title: isPaying ? payingTitle : title, back: isPaying ? null : back, swipe });
  useBack(() => (isPaying ? undefined : back?.()), useInView() && (isPaying || !!back));

  const run = async (payment: Promise<Outcome>, onFailure: (last: Outcome) => void) => {
    setPaying(true);
    const last = await payment;
    if (confirmOrder.done.match(last)) await dispatch(goOn(last.payload));
    // With a 401 she is signed out, and somewhere else.
    else if (isFailure(last) && last.meta?.status !== 401) onFailure(last);
    setPaying(false);
  };
  const lookAgain = () =>
    run(dispatch(findPayment(...failed!)), (last) =>
      isUnpaid(last) ? onUnpaid?.() : dispatch(leaveToPurchases()),
    );
  const { tell, dialog } = useErrorDialog(lookAgain);

  const confirm: Confirm = async (how, methodKey) => {
    const { order, completeProducts, paymentMethodAmount, isConfirming } = getState().checkout;
    // The second half of a double tap.
    if (isConfirming) return;
    if (!order) return dispatch(startAgain());
    const body = {
      useRefunds: paymentMethodAmount.refunds > 0,
      useCredit: paymentMethodAmount.credit > 0,
      ...how,
    };
    const payment = [order.id, body, completeProducts, methodKey] as const;
    await run(dispatch(confirmOrder(...payment)), (last) => {
      setFailed([...payment]);
      tell(last, failure);
    });
  };
  return { confirm, isPaying, dialog };
}
