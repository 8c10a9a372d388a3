import { isWaiting } from '~/base/orders/payment';
import type { OrderGroupRecord } from '~/base/records/order';
import { followPayment } from '~/features/checkout/paying/followPayment';
import { openMyPurchases } from '~/features/checkout/paying/openMyPurchases';
import { startAgain } from '~/features/checkout/paying/startAgain';
import type { CheckoutRoutes } from '~/navigation/checkout';
import { lastReadPurchase } from '~/state/checkout/selectors';
import type { AppThunk } from '~/state/store';

/** The params of the link with which the gateway sends the buyer back to the app. */
type Return = NonNullable<
  NonNullable<CheckoutRoutes['CheckoutPaymentMethodAccountCreditMPPolling']>['params']
>;

const outcomes = {
  cancelled: { isError: true, canRetry: true, message: 'Cancelaste la compra por MercadoPago' },
  refused: {
    isError: true,
    canRetry: true,
    message:
      'El pago ha sido rechazado por Mercadopago. Puedes volver a intentar nuevamente el proceso de compra',
  },
  inReview: {
    isError: false,
    canRetry: false,
    message: 'Parece que tu pago sigue estando en revisión, revisa mas tarde en Mis Compras',
  },
  unknown: {
    isError: true,
    canRetry: false,
    message:
      'Hubo un problema al consultar el estado de tu orden, revisa mas tardes en Mis Compras el estado de tu pago.',
  },
};

export interface Notice {
  isError: boolean;
  message: string;
  close: () => void;
}

interface Results {
  /** Gets the text for a dialog, or undefined to close the dialog. */
  tell: (notice?: Notice) => void;
  /** The purchase is paid. */
  onPaid: (groupId: number) => void;
}

/** Finds out whether the payment was made. The link alone isn't proof, so it loads the purchase. */
export const followReturn =
  ({ order, paymentStatus }: Return, { tell, onPaid }: Results): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reads = new AbortController();
    const end = (outcome: keyof typeof outcomes) => {
      const { canRetry, ...notice } = outcomes[outcome];
      const close = () => {
        reads.abort();
        tell(undefined);
        const groupId = Number(order);
        if (canRetry) dispatch(startAgain({ groupId, isCancelled: true, earlier: 'MyPurchases' }));
        else dispatch(openMyPurchases(lastReadPurchase(groupId, getState())));
      };
      tell({ ...notice, close });
    };
    if (!order) return end('unknown');

    let isCancelled = false;
    const onUndecided = (group?: OrderGroupRecord) => {
      // The dialog already says that the buyer has cancelled. Now only a payment that was made after all matters.
      if (isCancelled) return;
      if (!group || !isWaiting(group)) {
        reads.abort();
        end(group ? 'inReview' : 'unknown');
      } else if (paymentStatus === 'failure') {
        isCancelled = true;
        end('cancelled');
      }
    };
    const outcome = await dispatch(followPayment(Number(order), { signal: reads.signal, onUndecided }));
    if (outcome === 'paid') {
      tell(undefined);
      onPaid(Number(order));
    } else if (outcome && !isCancelled) end(outcome);
  };
