import dayjs from '~/base/dayjs';
import { formatTimeString } from '~/base/dates';
import { isWaiting, wayOf } from '~/base/orders/payment';
import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import { paymentState } from '~/base/purchase/paymentState';
import { stepWithoutPrice } from '~/base/purchase/shipping';
import { productsInPurchase } from '~/base/purchase/unanswered';
import type { OrderGroupRecord } from '~/base/records/order';
import { navigate, openNew } from '~/navigation/navigation';
import type { Hindrance } from '~/state/checkout/paymentNow';
import { purchaseNow } from '~/state/checkout/purchaseNow';
import { selectChoice } from '~/state/checkout/selectors';
import type { Bought } from '~/state/order/boughtSince';
import type { AppThunk } from '~/state/store';
import { goneText, lostDestination, newTotal, usedDiscount } from '../shared/refusalText';
import { startAgain } from './startAgain';

/** Why nothing was paid. */
export interface Reason {
  title?: string;
  message: string;
  /** Opens the page where the buyer can do something about it. Without it she stays and can try again. */
  lead?: () => void;
}

export const notSent: Reason = {
  title: 'Tu pago no se envió',
  message: 'No pudimos conectarnos. Revisá tu conexión y volvé a intentarlo.',
};

/** Why an earlier purchase can't be paid any more. Undefined if it can be. */
export function whyOver(purchase: OrderGroupRecord): Reason | undefined {
  const { status, financial_record_in: payment } = purchase;
  const tab = tabOf(purchaseTabs, status);
  const lead = () => navigate('MyPurchases', { tab });
  if (status === 'STATUS_CANCELLED_BY_BUYER') return { message: 'Ya cancelaste esta compra.', lead };
  if (paymentState(purchase) === 'refused' && payment && wayOf(payment) === 'Card') {
    return {
      message:
        'Tu tarjeta fue rechazada, y por eso cancelamos la compra. Para volver a hacerla, entrá a tu carrito.',
      lead: () => navigate('CheckoutDetail'),
    };
  }
  const isOpen = status === 'STATUS_CREATED' || isWaiting({ status });
  if (isOpen && !(purchase.checkpoint && dayjs().isAfter(purchase.checkpoint))) return undefined;
  return { message: 'Ya pasó el tiempo para pagar esta compra.', lead };
}

/**
 * The buyer has already bought something of this purchase, for example on another phone. `toRest` opens the cart, which
 * has the rest.
 */
export function alreadyBought({ products, isPart, status }: Bought, toRest: () => void): Reason {
  if (!isPart) {
    const tab = tabOf(purchaseTabs, status);
    const lead = () => navigate('MyPurchases', { prevPage: 'purchaseConfirmation', tab });
    return { message: 'Ya hiciste esta compra.', lead };
  }
  const titles = products.map(({ title }) => `“${title}”`).join(', ');
  return { message: `Ya compraste ${titles}. Lo demás sigue en tu carrito.`, lead: toRest };
}

/** Why an earlier payment for some of these products hinders the buyer. `toRest` as above. */
export function whyHindered(hindrance: Hindrance, products: Bought['products'], toRest: () => void): Reason {
  if (hindrance.is === 'unread') return { message: notSent.message };
  if (hindrance.is === 'unanswered') {
    const time = formatTimeString(hindrance.until);
    return {
      title: 'Esperá un momento',
      message: `Todavía no sabemos si se hizo el pago de tu compra ${hindrance.groupId}. Para que no pagues dos veces, vas a poder volver a intentarlo a las ${time}.`,
    };
  }
  const { status } = hindrance.purchase;
  const ids = productsInPurchase(hindrance.purchase).map(({ id }) => id);
  const bought = products.filter(({ id }) => ids.includes(id));
  return alreadyBought({ status, products: bought, isPart: bought.length < products.length }, toRest);
}

/** The purchase would cost something else than before. */
export const dearer =
  (groupId: number, choiceId: number, before: number, now: number): AppThunk<Promise<Reason>> =>
  async (dispatch) => {
    await dispatch(purchaseNow(choiceId));
    return { ...newTotal(now, before), lead: () => dispatch(startAgain({ groupId })) };
  };

/** Why a purchase can't be paid that was made earlier. She can cancel it on its own page. */
function whyEarlier(purchase: OrderGroupRecord): Reason | undefined {
  // Once it was confirmed, its products are kept for her.
  if (purchase.status !== 'STATUS_CREATED') return whyOver(purchase);
  const gone = productsInPurchase(purchase).filter((product) => product.status !== 'STATUS_LIVE');
  if (!gone.length) return whyOver(purchase);
  const lead = () => openNew('PurchaseGroupDetail', { orderId: purchase.id });
  return { message: `${goneText(gone)} Podés cancelar esta compra.`, lead };
}

/**
 * Finds out why the server has refused a payment. Undefined if the purchase is fine, so that the reason must be the way to
 * pay.
 */
export const whyRefused =
  (groupId: number): AppThunk<Promise<Reason | undefined>> =>
  async (dispatch, getState) => {
    const purchase = getState().checkout.purchases[groupId];
    if (!purchase) return undefined;
    if (!purchase.chosen) return whyEarlier(purchase.group);
    const { choiceId } = purchase.chosen;
    const { gone, isDiscountGone } = await dispatch(purchaseNow(choiceId));
    if (gone.length) {
      const lead = () => dispatch(startAgain({ groupId, anew: 'CheckoutDetail' }));
      return { message: goneText(gone), lead };
    }
    const lead = () => dispatch(startAgain({ groupId }));
    if (stepWithoutPrice(selectChoice(getState(), choiceId)) >= 0) return { ...lostDestination, lead };
    return isDiscountGone ? { ...usedDiscount, lead } : undefined;
  };
