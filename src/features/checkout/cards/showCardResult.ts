import { openNew } from '~/navigation/navigation';
import type { AppThunk } from '~/state/store';
import { followPayment } from '../paying/followPayment';

/** Waits until a payment by card is decided, and tells what became of it. */
export const showCardResult =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(followPayment(orderId));
    const data = { orderId, paidWithCredit: outcome === 'paid', cancelled: outcome === 'refused' };
    openNew('CreditCardReviewScreen', { data });
  };
