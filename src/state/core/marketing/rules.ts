/*
 * Maps each kind of event to the services that get it and to the functions that build its
 * parameters. `send` looks up the kind, stops if required products are missing, and then calls
 * `holds` for analytics and `attributed` for attribution. The builders depend only on the given
 * data, and larger ones are put together from smaller ones by spreading. Analytics accepts nested
 * objects and numbers, but attribution parameters are all text, so records are turned into JSON
 * there.
 */
import {
  itemRecord,
  paymentType,
  saleRecord,
  userRecord,
  type MarketingData,
  type MarketingProduct,
} from './data';
import * as kinds from './kinds';

type From<Result> = (data: MarketingData) => Result;
/**
 * An event without `holds` is still sent, with just the screen name. `ofProducts` holds back the
 * event from both services, but an empty list passes.
 */
interface Rule {
  /** The event's name in the analytics service. Without a name this service doesn't get the event. */
  event?: string;
  /** The parameters for the analytics service, besides the name of the screen. */
  holds?: From<object>;
  /** The parameters for the attribution service. Without them this service doesn't get the event. */
  attributed?: From<Record<string, string>>;
  /** The event is sent only if `products` is given. */
  ofProducts?: true;
}

/**
 * Reads `userId`, not `auth`. Callers of the kinds that use it must fill in that field.
 */
const buyer: From<object> = ({ userId }) => ({ id_compradora: userId });
/**
 * A missing `fromBuyNow` counts as the cart.
 */
const flow: From<object> = ({ fromBuyNow }) => ({ flujo: fromBuyNow ? 'buy_now' : 'cart' });
const user: From<{ user: string }> = (data) => ({ user: JSON.stringify(userRecord(data)) });

/**
 * Not the same as leaving out `attributed`: the function makes `send` pass on the event, only
 * without parameters.
 */
const nothingMore = () => ({});
/**
 * Here `items` is a single object, not a list. Without a product it is still sent, with empty
 * quoted values.
 */
const product: Rule['attributed'] = (data) => ({
  items: JSON.stringify(itemRecord(data.product)),
  ...user(data),
});
const firstProducts: Rule['attributed'] = (data) => {
  // Filtered before the cut to four, so that entries without an id don't use up places. An id of 0
  // is dropped too.
  const known = (data.products ?? []).filter((each): each is MarketingProduct => Boolean(each?.id));
  return { items: JSON.stringify(known.slice(0, 4).map(itemRecord)), ...user(data) };
};
const sale: Rule['attributed'] = (data) => {
  const { items, currency, value, quantity } = saleRecord(data);
  // The rounded total and the count become text, for example 350.5 becomes '350.5'.
  const numbers = { value: String(value), quantity: String(quantity) };
  return { items: JSON.stringify(items), currency, ...numbers, ...user(data) };
};

/** For each kind of event: which services get it, and with which parameters. */
export const rules: Record<string, Rule | undefined> = {
  // Also for EVENT_ADD_TO_WISHLIST, which has the same value.
  [kinds.EVENT_ADD_TO_FAVOURITES]: { attributed: product },
  [kinds.EVENT_OFFER_SUCCESS]: { attributed: product },
  [kinds.EVENT_PRODUCT_DETAIL]: {
    event: 'view_item',
    holds: (data) => ({ item: itemRecord(data.product), user: userRecord(data) }),
    attributed: product,
  },
  [kinds.EVENT_VIEW_HOME]: { attributed: nothingMore },
  [kinds.EVENT_VIEW_BUY]: { attributed: firstProducts },

  [kinds.EVENT_VIEW_CART]: {
    event: 'view_cart',
    // The buyer comes from `auth` here, so `buyer`, which reads `userId`, can't take its place.
    holds: (data) => ({ ...saleRecord(data), id_compradora: data.auth?.user }),
    attributed: sale,
    ofProducts: true,
  },
  [kinds.EVENT_START_PAYMENT]: { attributed: sale, ofProducts: true },
  [kinds.EVENT_ADD_PAYMENT_INFO]: { attributed: sale, ofProducts: true },
  [kinds.FB_EVENT_SELECT_PAYMENT]: {
    event: kinds.FB_EVENT_SELECT_PAYMENT,
    holds: (data) => ({ ...saleRecord(data), ...buyer(data), ...flow(data) }),
    attributed: sale,
    ofProducts: true,
  },
  [kinds.EVENT_SUCCESSFUL_PURCHASE]: {
    event: 'purchase',
    // `flujo` is always null for a purchase, whatever `fromBuyNow` says.
    holds: (data) => ({
      ...saleRecord(data),
      id_compradora: data.auth?.user,
      tipo_de_medio_de_pago: data.paymentMethod,
      flujo: null,
    }),
    // `send` also passes `transaction` on as the event's `transactionId`, so renaming this key
    // would lose that id.
    attributed: (data) => ({
      ...sale(data),
      payment_type: paymentType(data),
      transaction: String(data.orderId ?? ''),
    }),
    ofProducts: true,
  },
  [kinds.FB_EVENT_CLICK_BUY_NOW]: { event: kinds.FB_EVENT_CLICK_BUY_NOW, holds: buyer },
  [kinds.FB_EVENT_ADD_TO_CART]: { event: kinds.FB_EVENT_ADD_TO_CART, holds: buyer },
  [kinds.FB_EVENT_CONTINUE_CART]: { event: kinds.FB_EVENT_CONTINUE_CART, holds: buyer },
  [kinds.FB_EVENT_SHIPPING_METHOD_CONFIRMED]: {
    event: kinds.FB_EVENT_SHIPPING_METHOD_CONFIRMED,
    // A `shippingNumber` of 1 gives 'Envio 1'.
    holds: (data) => ({ ...buyer(data), numero_de_envio: `Envio ${data.shippingNumber}`, ...flow(data) }),
  },
  [kinds.FB_EVENT_START_PAYMENT]: {
    event: kinds.FB_EVENT_START_PAYMENT,
    // Has no totals and no `ofProducts`, so it is sent without a product list too.
    holds: (data) => ({ ...buyer(data), ...flow(data) }),
  },

  [kinds.EVENT_PRODUCT_ADDED]: { event: 'publish', attributed: nothingMore },
  [kinds.EVENT_SELECT_REGISTRATION]: { event: 'select_registration', attributed: nothingMore },
  [kinds.EVENT_REGISTRATION_COMPLETED]: { event: 'registration_complete', attributed: nothingMore },
  [kinds.FB_EVENT_REGISTRATION_START]: {
    event: kinds.FB_EVENT_REGISTRATION_START,
    holds: ({ loginMethod }) => ({ method: loginMethod }),
  },
  [kinds.FB_EVENT_EMAIL_VALIDATION_STAGE]: { event: kinds.FB_EVENT_EMAIL_VALIDATION_STAGE },
  [kinds.FB_EVENT_PHONE_VALIDATION_STAGE]: { event: kinds.FB_EVENT_PHONE_VALIDATION_STAGE },
};
