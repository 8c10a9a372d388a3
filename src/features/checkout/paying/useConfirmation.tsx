import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';
import { confirmOrder } from '~/state/checkout/paymentCreators';
import { isFailure } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { startAgain } from './startAgain';

interface PaymentPage {
  title: string;
  /** In place of the title while the payment runs. */
  payingTitle?: string;
  /** What the arrow and the back key do instead of going back one page. */
  back?: () => void;
  /** Whether the page can be swiped away; as a rule it can where the arrow goes back one page. */
  swipe?: boolean;
  /** Where "OK" under the error leads. Without it the buyer stays and chooses again. */
  onFailed?: () => void;
}

/** How it is paid, as the server and as the marketing services call it; those may go without. */
type Confirm = (
  how: Partial<ConfirmOrderRequest>,
  methodKey: string,
  /** What follows a payment that was taken; until it settles there is no way back either. */
  then: (confirmed: OrderGroupRecord) => unknown,
) => Promise<void>;

/** The header of a page that pays the purchase, and the payment: from the tap to its outcome there is no way back. */
export function useConfirmation({ title, payingTitle = title, back, swipe, onFailed }: PaymentPage) {
  const { dispatch, getState } = useStore() as AppStore;
  const [isPaying, setPaying] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  useHeader({ title: isPaying ? payingTitle : title, back: isPaying ? null : back, swipe });
  useBack(() => (isPaying ? undefined : back?.()), useInView() && (isPaying || !!back));

  const confirm: Confirm = async (how, methodKey, then) => {
    const { order, completeProducts, paymentMethodAmount, isConfirming } = getState().checkout;
    // The second half of a double tap.
    if (isConfirming) return;
    if (!order) return dispatch(startAgain());
    const body = {
      useRefunds: paymentMethodAmount.refunds > 0,
      useCredit: paymentMethodAmount.credit > 0,
      ...how,
    };
    setPaying(true);
    const last = await dispatch(confirmOrder(order.id, body, completeProducts, methodKey));
    if (confirmOrder.done.match(last)) await then(last.payload);
    // Also when the app says that its server is down: she must know that this purchase isn't paid.
    else if (isFailure(last)) setFailed(true);
    setPaying(false);
  };
  const close = () => {
    setFailed(false);
    onFailed?.();
  };
  const dialog = (
    <ErrorModal
      visible={hasFailed}
      onClose={close}
      title="Error"
      message="Hubo un error confirmando la compra, vuelve a intentarlo."
      extra={
        <ZofText fontSize={14} style={styles.extra}>
          Si el error persiste por favor contáctanos.
        </ZofText>
      }
    />
  );
  return { confirm, isPaying, dialog };
}

const styles = StyleSheet.create({ extra: { textAlign: 'center' } });
