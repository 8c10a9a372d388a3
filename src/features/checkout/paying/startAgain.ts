import type { OrderGroupRecord } from '~/base/records/order';
import { currentRoute, navigate, openNew } from '~/navigation/navigation';
import { dropOrder, isBusy } from '~/state/checkout/paymentCreators';
import type { OfChoice } from '~/state/checkout/purchaseFamilies';
import type { PurchaseToPay } from '~/state/checkout/state';
import { unansweredOf } from '~/state/checkout/unanswered';
import { showError } from '~/state/core/failure';
import { showNews } from '~/state/settings/slice';
import type { AppThunk } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';
import { openForChoice } from '../shared/openForChoice';
import { openMyPurchases } from './openMyPurchases';

/**
 * Whether the purchase is already among the user's purchases, because she made it earlier or has confirmed it. Such a
 * purchase must never be deleted here.
 */
export const isEarlier = ({ group: { status }, chosen }: PurchaseToPay): boolean =>
  !chosen || !(status === 'STATUS_CREATED' || status.startsWith('STATUS_CANCELLED'));

/**
 * Leads the buyer to a purchase whose payment has no answer. Its page says until when she can pay, and there she pays or
 * cancels it herself.
 */
export const leaveToPurchase =
  (groupId: number): AppThunk =>
  (dispatch) => {
    void dispatch(getUserCart());
    navigate('MyPurchases', { prevPage: 'purchaseConfirmation', tab: 'pending' });
    openNew('PurchaseGroupDetail', { orderId: groupId });
  };

const unknown = {
  money:
    'Puede que tu pago ya esté hecho. Antes de volver a pagar, fijate si tu compra está en Pendientes o En proceso.',
  later: 'Puede que tu compra ya esté hecha. Si está en Pendientes, pagala desde ahí.',
};
/**
 * Opens the user's purchases if a payment has no answer and the purchase can't be read either. `takesMoney`: she may have
 * paid already. If not, she pays from there.
 */
export const leaveToPurchases =
  (takesMoney: boolean): AppThunk =>
  (dispatch) => {
    // If the products were bought, they are no longer in the cart.
    void dispatch(getUserCart());
    navigate('MyPurchases', { prevPage: 'purchaseConfirmation', tab: 'pending' });
    dispatch(showError({ payload: { error: unknown[takesMoney ? 'money' : 'later'] } }));
  };

/** Says that a purchase is paid which the buyer has given up, or is about to make a second time. */
export const tellDone =
  (purchase: OrderGroupRecord): AppThunk =>
  (dispatch, getState) => {
    const { name, params } = currentRoute() ?? {};
    const { chosen } = getState().checkout.purchases[purchase.id] ?? {};
    const isItsSummary = name === 'ShippingSummary' && (params as OfChoice).choiceId === chosen?.choiceId;
    // There she could buy it a second time.
    if (isItsSummary) dispatch(openMyPurchases(purchase));
    const message = `Tu compra ${purchase.id} ya está hecha, no hace falta que la hagas de nuevo.`;
    // At the top it would cover the tabs.
    dispatch(showNews(message, 'bottom'));
  };

/** Deletes a purchase, unless it was paid or may still be. */
const giveUp =
  (groupId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const bought = await dispatch(dropOrder(groupId));
    if (bought) dispatch(tellDone(bought));
  };

/** Called when the buyer leaves the ways to pay. An earlier purchase stays, one that she hasn't paid is deleted. */
export const leavePayment =
  (groupId: number): AppThunk =>
  (dispatch, getState) => {
    const purchase = getState().checkout.purchases[groupId];
    if (purchase?.group.status !== 'STATUS_CREATED' || !purchase.chosen || isBusy(groupId)) return;
    void dispatch(giveUp(groupId));
  };

interface Failed {
  groupId: number;
  /** The purchase was confirmed, and then the buyer has cancelled its payment on the gateway's page. */
  isCancelled?: boolean;
  /** The page that opens if the purchase was made earlier. */
  earlier?: 'CheckoutPaymentMethod' | 'MyPurchases';
  /** The page that opens if the purchase was made for this payment. */
  anew?: 'ShippingSummary' | 'CheckoutDetail';
}

/**
 * Called after a payment was refused. Opens a page where the buyer can try again, and deletes the purchase if it was made
 * for this payment.
 */
export const startAgain =
  ({
    groupId,
    isCancelled = false,
    earlier = 'CheckoutPaymentMethod',
    anew = 'ShippingSummary',
  }: Failed): AppThunk =>
  (dispatch, getState) => {
    const purchase = getState().checkout.purchases[groupId];
    if (!purchase) return navigate('MyPurchases');
    // The refusal was that of her last try only. A new purchase would cancel this one, which may still be charged.
    if (unansweredOf(getState(), groupId).some(({ takesMoney }) => takesMoney))
      return dispatch(leaveToPurchase(groupId));
    if (!purchase.chosen || (isEarlier(purchase) && !isCancelled)) return navigate(earlier, { groupId });
    if (!purchase.group.status.startsWith('STATUS_CANCELLED')) void dispatch(giveUp(groupId));
    if (anew === 'CheckoutDetail') navigate(anew);
    else openForChoice(anew, { choiceId: purchase.chosen.choiceId });
  };
