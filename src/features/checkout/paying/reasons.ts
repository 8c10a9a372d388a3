import dayjs from '~/base/dayjs';
import { formatTimeString } from '~/base/dates';
import { isWaiting } from '~/base/orders/payment';
import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import { stepWithoutPrice } from '~/base/purchase/shipping';
import type { OrderGroupRecord } from '~/base/records/order';
import { navigate } from '~/navigation/navigation';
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

/** The server may still be charging her card. */
export const stillOpen = ({ groupId, until }: { groupId: number; until: number }): Reason => ({
  title: 'Esperá un momento',
  message: `Todavía no sabemos si se hizo el pago de tu compra ${groupId}. Para que no pagues dos veces, vas a poder volver a intentarlo a las ${formatTimeString(until)}.`,
});

/** Why an earlier purchase can't be paid any more. Undefined if it can be. */
export function whyOver({ status, ...purchase }: OrderGroupRecord): Reason | undefined {
  const tab = tabOf(purchaseTabs, status);
  const lead = () => navigate('MyPurchases', { tab });
  if (status === 'STATUS_CANCELLED_BY_BUYER') return { message: 'Ya cancelaste esta compra.', lead };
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

/** The purchase would cost something else than before. */
export const dearer =
  (groupId: number, choiceId: number, before: number, now: number): AppThunk<Promise<Reason>> =>
  async (dispatch) => {
    await dispatch(purchaseNow(choiceId));
    return { ...newTotal(now, before), lead: () => dispatch(startAgain({ groupId })) };
  };

/**
 * Finds out why the server has refused a payment. Undefined if the purchase is fine, so that the reason must be the way to
 * pay.
 */
export const whyRefused =
  (groupId: number): AppThunk<Promise<Reason | undefined>> =>
  async (dispatch, getState) => {
    const purchase = getState().checkout.purchases[groupId];
    if (!purchase?.made) return purchase && whyOver(purchase.order);
    const { choiceId } = purchase.made;
    const { gone, isDiscountGone } = await dispatch(purchaseNow(choiceId));
    if (gone.length) {
      const lead = () => dispatch(startAgain({ groupId, anew: 'CheckoutDetail' }));
      return { message: goneText(gone), lead };
    }
    const lead = () => dispatch(startAgain({ groupId }));
    if (stepWithoutPrice(selectChoice(getState(), choiceId)) >= 0) return { ...lostDestination, lead };
    return isDiscountGone ? { ...usedDiscount, lead } : undefined;
  };
