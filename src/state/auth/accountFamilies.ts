import type {
  NotificationPreferences,
  PayoutSlots,
  PrivateStatsRecord,
  StatusCount,
  UserRecord,
} from '~/base/records/account';
import type { PromotionRecord } from '~/base/records/promotion';
import { action, family } from '../core/family';
import type { AuthState, UtmData } from './state';

/** `error` is how the server describes why it has refused a payout account or an address. */
type Refused = { error?: unknown };
type WithRoles = { payload: { roles: string[] } };

export const callStatus = {
  done: action<{ statsPrivate: PrivateStatsRecord }>()('CALL_STATUS_SUCCESSFULL'),
  errored: action()('CALL_STATUS_ERRORED'),
};
export const userDetails = family<{ userDetails: UserRecord }>()(
  'USER_DETAILS_REQUESTED',
  'USER_DETAILS_SUCCESSFULL',
  'USER_DETAILS_ERRORED',
);
export const userInfo = family<{ payload: UserRecord }>()(
  'USER_INFO_REQUESTED',
  'USER_INFO_SUCCESSFULL',
  'USER_INFO_ERRORED',
);
export const uploadImage = family<{ thumbnailPhoto: string }>()(
  'UPLOAD_IMAGE_REQUESTED',
  'UPLOAD_IMAGE_SUCCESSFULL',
  'UPLOAD_IMAGE_ERRORED',
);

/** The closets that are shown after a registration. */
export const userRecommend = family<Pick<AuthState, 'userRecommends'>>()(
  'GET_USER_RECOMMENDS_REQUESTED',
  'GET_USER_RECOMMENDS_SUCCESSFULL',
  'GET_USER_RECOMMENDS_ERRORED',
);

// Pausing the closet for a vacation, and closing it.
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
/** The closet can't be closed, because a purchase or a sale is still pending. */
export const setDisabledUserBuying = action()('USERS::SET_DISABLE_USER_ERRORED_BUYING');
export const disableDisabledUser = family<WithRoles>()(
  'USERS::DISABLE_DISABLE_USER_REQUESTED',
  'USERS::DISABLE_DISABLE_USER_SUCCESSFULL',
  'USERS::DISABLE_DISABLE_USER_ERRORED',
);

export const getPayoutMethods = family<{ paymentMethods: PayoutSlots }>()(
  'GET_PAYMENT_METHODS_REQUESTED',
  'GET_PAYMENT_METHODS_SUCCESSFUL',
  'GET_PAYMENT_METHODS_ERRORED',
);
/** `payload` is null if the response has no body. Then the store keeps the payout accounts that it has. */
type Saved = { payload: PayoutSlots | null };
export const savePayoutMethod = family<Saved, Refused>()(
  'SET_PAYMENT_METHOD_REQUESTED',
  'SET_PAYMENT_METHOD_SUCCESSFULL',
  'SET_PAYMENT_METHOD_ERRORED',
);
export const editPayoutMethod = family<object, Refused>()(
  'EDIT_PAYMENT_METHOD_REQUESTED',
  'EDIT_PAYMENT_METHOD_SUCCESSFULL',
  'EDIT_PAYMENT_METHOD_ERRORED',
);
/** Nobody hears these actions, but a refusal needs the same steps as those of the other requests about payout accounts. */
export const checkMercadopago = family<object, Refused>()(
  'CHECK_MERCADOPAGO_REQUESTED',
  'CHECK_MERCADOPAGO_SUCCESSFULL',
  'CHECK_MERCADOPAGO_ERRORED',
);
export const setSellingAddress = family<
  { payload: { sellingAddress: UserRecord['selling_address']; carrier?: UserRecord['shipping_carrier'] } },
  Refused
>()('SET_SELLING_ADDRESS_REQUESTED', 'SET_SELLING_ADDRESS_SUCCESSFULL', 'SET_SELLING_ADDRESS_ERRORED');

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
/** Changes one preference at a time: only the first key counts. */
export const updateCommunicationPreference = family<{
  payload: { data: { communicationsPreferences: Partial<NotificationPreferences> } };
}>()(
  'PROFILE::UPDATE_COMMUNICATION_PREFERENCE_REQUESTED',
  'PROFILE::UPDATE_COMMUNICATION_PREFERENCE_SUCCESSFULL',
  'PROFILE::UPDATE_COMMUNICATION_PREFERENCE_ERRORED',
);

export const setPushToken = family<{ pushToken: string }>()(
  'SET_PUSH_TOKEN_REQUESTED',
  'SET_PUSH_TOKEN_SUCCESS',
  'SET_PUSH_TOKEN_ERRORED',
);
export const dropPushToken = family()(
  'DROP_PUSH_TOKEN_REQUESTED',
  'DROP_PUSH_TOKEN_SUCCESS',
  'DROP_PUSH_TOKEN_ERRORED',
);

export const sendPendingReview = family<{ orderId: number }>()(
  'ORDERS::SEND_PENDING_REVIEW_REQUESTED',
  'ORDERS::SEND_PENDING_REVIEW_SUCCESSFULL',
  'ORDERS::SEND_PENDING_REVIEW_ERRORED',
);
export const closePendingReviewPopUp = action<{ orderId: number }>()('PENDING_REVIEW_POPUP_CLOSED');

export const setLastRoute = action<{ payload: { route: string | null; params: object | null } }>()(
  'AUTH::SET_LAST_ROUTE',
);
export const setUtmData = action<{ payload: UtmData | null }>()('AUTH::SET_UTM_DATA');
export const incrementCounter = action()('AUTH::INCREMENT_COUNTER');
export const resetCounter = action()('AUTH::RESET_COUNTER');
export const doNotRequestAppReview = action()('AUTH::DO_NOT_REQUEST_APP_REVIEW');
/** The day if the user's closet is paused, otherwise null. */
export const closetSeen = action<{ pausedOn: string | null }>()('AUTH::CLOSET_SEEN');
export const clearError = action()('USERS::CLEAR_ERROR');
