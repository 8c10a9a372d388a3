// Events for the attribution service. Each value is the token, six letters and digits, that the service has
// given to the event.
export const EVENT_ADD_TO_FAVOURITES = process.env.EXPO_PUBLIC_ADJUST_ADD_TO_FAVOURITES || 'fav001';
/**
 * The same value as the event above, so both share one entry in `rules`. A separate entry under
 * this name would replace the other one.
 */
export const EVENT_ADD_TO_WISHLIST = EVENT_ADD_TO_FAVOURITES;
/**
 * The variable is read once, when the module loads, and `||` takes the second token also if the
 * variable is set but empty. The tokens must differ from each other, because `rules` uses them as
 * keys.
 */
export const EVENT_PRODUCT_DETAIL = process.env.EXPO_PUBLIC_ADJUST_PRODUCT_DETAIL || 'prd001';
export const EVENT_OFFER_SUCCESS = process.env.EXPO_PUBLIC_ADJUST_OFFER_SUCCESS || 'ofr001';
export const EVENT_VIEW_HOME = process.env.EXPO_PUBLIC_ADJUST_VIEW_HOME || 'hom001';
export const EVENT_VIEW_BUY = process.env.EXPO_PUBLIC_ADJUST_VIEW_BUY || 'buy001';
export const EVENT_VIEW_CART = process.env.EXPO_PUBLIC_ADJUST_VIEW_CART || 'crt001';
export const EVENT_START_PAYMENT = process.env.EXPO_PUBLIC_ADJUST_START_PAYMENT || 'pay001';
export const EVENT_ADD_PAYMENT_INFO = process.env.EXPO_PUBLIC_ADJUST_ADD_PAYMENT_INFO || 'pay002';
export const EVENT_SUCCESSFUL_PURCHASE = process.env.EXPO_PUBLIC_ADJUST_SUCCESSFUL_PURCHASE || 'pay003';
export const EVENT_PRODUCT_ADDED = process.env.EXPO_PUBLIC_ADJUST_PRODUCT_ADDED || 'pub001';
export const EVENT_SELECT_REGISTRATION = process.env.EXPO_PUBLIC_ADJUST_SELECT_REGISTRATION || 'reg001';
export const EVENT_REGISTRATION_COMPLETED = process.env.EXPO_PUBLIC_ADJUST_REGISTRATION_COMPLETED || 'reg002';

// Events for the analytics service. Each value is the event's name there.
export const FB_EVENT_REGISTRATION_START = 'registration_start';
/**
 * In `rules`, these names serve both as the key of the entry and as the name that is sent, so a
 * change here changes both.
 */
export const FB_EVENT_EMAIL_VALIDATION_STAGE = 'email_validation_stage';
export const FB_EVENT_PHONE_VALIDATION_STAGE = 'phone_validation_stage';
export const FB_EVENT_CLICK_BUY_NOW = 'click_buy_now';
export const FB_EVENT_SHIPPING_METHOD_CONFIRMED = 'shipping_method_confirmed';
/**
 * Not the same kind as EVENT_START_PAYMENT: this one goes only to analytics, that one only to
 * attribution.
 */
export const FB_EVENT_START_PAYMENT = 'start_payment';
export const FB_EVENT_SELECT_PAYMENT = 'select_payment';
export const FB_EVENT_ADD_TO_CART = 'click_add_to_cart';
export const FB_EVENT_CONTINUE_CART = 'click_continue_cart';
