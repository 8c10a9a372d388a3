import type {
  NotificationPreferences,
  PayoutSlots,
  PrivateStatsRecord,
  StatusCount,
  UserRecord,
} from '../../base/records/account';
import type { PromotionRecord } from '../../base/records/promotion';
import { action, family } from '../core/family';
import * as t from '../core/types';
import type { AuthState, UtmData } from './state';

/** What the server says of a refused payout or address. */
type Refused = { error?: unknown };
type WithRoles = { payload: { roles: string[] } };

export const callStatus = {
  done: action<{ statsPrivate: PrivateStatsRecord }>()(t.CALL_STATUS_SUCCESSFULL),
  errored: action()(t.CALL_STATUS_ERRORED),
};
export const userDetails = family<{ userDetails: UserRecord }>()(
  t.USER_DETAILS_REQUESTED,
  t.USER_DETAILS_SUCCESSFULL,
  t.USER_DETAILS_ERRORED,
);
export const userInfo = family<{ payload: UserRecord; code: number }, { code?: number }>()(
  t.USER_INFO_REQUESTED,
  t.USER_INFO_SUCCESSFULL,
  t.USER_INFO_ERRORED,
);
export const uploadImage = family<{ thumbnailPhoto: string }>()(
  t.UPLOAD_IMAGE_REQUESTED,
  t.UPLOAD_IMAGE_SUCCESSFULL,
  t.UPLOAD_IMAGE_ERRORED,
);

// Lists of the steps after a registration.
export const getSizes = family<Pick<AuthState, 'sizes'>>()(
  t.GET_SIZES_REQUESTED,
  t.GET_SIZES_SUCCESSFULL,
  t.GET_SIZES_ERRORED,
);
export const getBrands = family<Pick<AuthState, 'brands'>>()(
  t.GET_BRANDS_REQUESTED,
  t.GET_BRANDS_SUCCESSFULL,
  t.GET_BRANDS_ERRORED,
);
export const userRecommend = family<Pick<AuthState, 'userRecommends'>>()(
  t.GET_USER_RECOMMENDS_REQUESTED,
  t.GET_USER_RECOMMENDS_SUCCESSFULL,
  t.GET_USER_RECOMMENDS_ERRORED,
);
export const userProducts = family<Pick<AuthState, 'userProducts'>>()(
  t.GET_USER_PRODUCTS_REQUESTED,
  t.GET_USER_PRODUCTS_SUCCESSFULL,
  t.GET_USER_PRODUCTS_ERRORED,
);

// The closet on vacation, or closed. The names are the server's other clients' too, oddities included.
export const setHolidays = family<WithRoles>()(
  'USERS::SET_HOLIDAYS_REQUESTED_REQUESTED',
  'USERS::SET_HOLIDAYS_REQUESTED_SUCCESSFULL',
  'USERS::SET_HOLIDAYS_REQUESTED_ERRORED',
);
export const disableHolidays = family<WithRoles>()(
  'USERS::DISABLE_HOLIDAYS_REQUESTED',
  'USERS::DISABLE_HOLIDAYS_SUCCESSFULL',
  'USERS::DISABLE_HOLIDAYS_ERRORED',
);
export const setDisabledUser = family<WithRoles>()(
  'USERS::SET_DISABLE_USER__REQUESTED',
  'USERS::SET_DISABLE_USER_SUCCESSFULL',
  'USERS::SET_DISABLE_USER_ERRORED',
);
/** A purchase or a sale is still pending. */
export const setDisabledUserBuying = action()('USERS::SET_DISABLE_USER_ERRORED_BUYING');
export const disableDisabledUser = family<WithRoles>()(
  'USERS::DISABLE_DISABLE_USER_REQUESTED',
  'USERS::DISABLE_DISABLE_USER_SUCCESSFULL',
  'USERS::DISABLE_DISABLE_USER_ERRORED',
);
export const holidayCheckPerformed = action()('HOLIDAY_CHECK_PERFORMED');

export const getPaymentMethods = family<{ paymentMethods: PayoutSlots }>()(
  t.GET_PAYMENT_METHODS_REQUESTED,
  t.GET_PAYMENT_METHODS_SUCCESSFUL,
  t.GET_PAYMENT_METHODS_ERRORED,
);
export const setPaymentMethod = family<{ payload: PayoutSlots }, Refused, Refused>()(
  t.SET_PAYMENT_METHOD_REQUESTED,
  t.SET_PAYMENT_METHOD_SUCCESSFULL,
  t.SET_PAYMENT_METHOD_ERRORED,
);
export const editPaymentMethod = family<object, Refused, Refused>()(
  t.EDIT_PAYMENT_METHOD_REQUESTED,
  t.EDIT_PAYMENT_METHOD_SUCCESSFULL,
  t.EDIT_PAYMENT_METHOD_ERRORED,
);
export const checkMercadopago = family<object, Refused, Refused>()(
  t.CHECK_MERCADOPAGO_REQUESTED,
  t.CHECK_MERCADOPAGO_SUCCESSFULL,
  t.CHECK_MERCADOPAGO_ERRORED,
);
export const clearPaymentMethod = family<{ payload: PayoutSlots }, Refused, Refused>()(
  t.CLEAR_PAYMENT_METHOD_REQUESTED,
  t.CLEAR_PAYMENT_METHOD_SUCCESSFULL,
  t.CLEAR_PAYMENT_METHOD_ERRORED,
);
export const setSellingAddress = family<
  { payload: { sellingAddress: UserRecord['selling_address'] } },
  Refused,
  Refused
>()(t.SET_SELLING_ADDRESS_REQUESTED, t.SET_SELLING_ADDRESS_SUCCESSFULL, t.SET_SELLING_ADDRESS_ERRORED);
export const setCarrier = family<
  { payload: { carrier?: UserRecord['shipping_carrier'] } },
  Refused,
  Refused
>()(t.SET_CARRIER_REQUESTED, t.SET_CARRIER_SUCCESSFULL, t.SET_CARRIER_ERRORED);

export const setUserPromotion = family<{ payload: { data: PromotionRecord } }>()(
  'SELL::SET_USER_PROMOTION_REQUESTED',
  'SELL::SET_USER_PROMOTION_SUCCESSFULL',
  'SELL::SET_USER_PROMOTION_ERRORED',
);
export const removeUserPromotion = family()(
  'SELL::REMOVE_USER_PROMOTION_REQUESTED',
  'SELL::REMOVE_USER_PROMOTION_SUCCESSFULL',
  'SELL::REMOVE_USER_PROMOTION_ERRORED',
);
export const getProductsTotal = family<{ payload: StatusCount[] }>()(
  'USERS::GET_PRODUCTS_TOTAL_REQUESTED',
  'USERS::GET_PRODUCTS_TOTAL_SUCCESSFULL',
  'USERS::GET_PRODUCTS_TOTAL_ERRORED',
);
/** One preference a request: its first key is the one that changes. */
export const updateCommunicationPreference = family<{
  payload: { data: { communicationsPreferences: Partial<NotificationPreferences> } };
}>()(
  'PROFILE::UPDATE_COMMUNICATION_PREFERENCE_REQUESTED',
  'PROFILE::UPDATE_COMMUNICATION_PREFERENCE_SUCCESSFULL',
  'PROFILE::UPDATE_COMMUNICATION_PREFERENCE_ERRORED',
);

export const setPushToken = family<{ pushToken: string }, object, Refused>()(
  t.SET_PUSH_TOKEN_REQUESTED,
  t.SET_PUSH_TOKEN_SUCCESS,
  t.SET_PUSH_TOKEN_ERRORED,
);
export const setPushTokenSkipped = action<Refused>()(t.SET_PUSH_TOKEN_SKIPPED);
export const dropPushToken = family<Refused, object, Refused>()(
  t.DROP_PUSH_TOKEN_REQUESTED,
  t.DROP_PUSH_TOKEN_SUCCESS,
  t.DROP_PUSH_TOKEN_ERRORED,
);

export const sendPendingReview = family<{ payload: unknown; orderId: number }>()(
  'ORDERS::SEND_PENDING_REVIEW_REQUESTED',
  'ORDERS::SEND_PENDING_REVIEW_SUCCESSFULL',
  'ORDERS::SEND_PENDING_REVIEW_ERRORED',
);
export const closePendingReviewPopUp = action<{ orderId: number }>()('PENDING_REVIEW_POPUP_CLOSED');
export const closePersonalInfoPopUp = action()('PERSONAL_INFO_POPUP_CLOSED');

export const setLastRoute = action<{ payload: { route: string | null; params: object | null } }>()(
  'AUTH::SET_LAST_ROUTE',
);
export const setUtmData = action<{ payload: UtmData | null }>()('AUTH::SET_UTM_DATA');
export const incrementCounter = action()('AUTH::INCREMENT_COUNTER');
export const resetCounter = action()('AUTH::RESET_COUNTER');
export const doNotRequestAppReview = action()('AUTH::DO_NOT_REQUEST_APP_REVIEW');
export const clearAuthStatus = action()('AUTH::CLEAR_AUTH_STATUS');
export const clearError = action()('USERS::CLEAR_ERROR');
