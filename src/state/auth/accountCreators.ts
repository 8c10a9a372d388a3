/*
 * Defines the requests about the signed-in user's account, from her numbers and picture to
 * vacations and payout accounts. Each creator ties a family from `accountFamilies` to its steps:
 * `call` sends the request, `expect` names the statuses that count as success, and `done` turns
 * the body into the fields of the success action, which the reducers store. Several requests that
 * change something also have a `deed`, whose `find` looks up whether the change is in place. The
 * helpers from `core/body` check the answers before anything reaches the state.
 */
import type { Action, ThunkDispatch } from '@reduxjs/toolkit';
import type { PayoutSlots } from '~/base/records/account';
import type { Failure } from '../core/client';
import { errorBody } from '../core/failure';
import { list, lists, optional, record, search, type Raw } from '../core/body';
import { upToDate } from '../core/now';
import { creator, type Steps } from '../core/request';
import { reviewNow } from '../order/now';
import { orderService } from '../order/service';
import { resetOwnProducts } from '../profile/ownProductCreators';
import { resetProductsOfUser } from '../users/creators';
import * as f from './accountFamilies';
import type { AppState } from '../store';
import { accountNow, accountWith, type AccountFields } from './now';
import { authService } from './service';

interface Store {
  dispatch: ThunkDispatch<AppState, undefined, Action>;
}

/**
 * A 204 has no body, so a `done` step used with this list must cope with none, as `slots` does
 * through `optional`.
 */
const accepted = [200, 204];
/**
 * Puts the server's reason into the failure action: for `{ error: { exception: ['A', 'B'] } }` the
 * `error` is 'A'.
 */
const toldRefusal = (failure: Failure) => ({ error: errorBody(failure) });
/** Checks one payout account of a response. If it lacks a `needed` field, the request fails. */
const account = <Account extends object>(saved?: Account | null, ...needed: (keyof Account)[]) => {
  const body = saved as unknown as Raw<Account | null>;
  // An account that was never saved skips the check; the `needed` fields are required only of one
  // that exists.
  return optional(body) && record(body, ...needed);
};
/**
 * Returns null for an empty body, which means that the seller has no payout account. One
 * incomplete account fails the whole answer: a bank account without `person_id` is enough.
 * `payment_account_check` has no required fields.
 */
const slots = (body: Raw<PayoutSlots>): PayoutSlots | null => {
  const saved = optional(body);
  return (
    saved && {
      payment_account_bank: account(
        saved.payment_account_bank,
        'bank',
        'name',
        'person_id',
        'account_number',
      ),
      payment_account_mercadopago: account(saved.payment_account_mercadopago, 'email', 'name', 'person_id'),
      payment_account_check: account(saved.payment_account_check),
    }
  );
};
const savedSlots = (body: Raw<PayoutSlots>) => ({ payload: slots(body) });

/** Loads the numbers, roles and notification settings of the signed-in user. */
export const callStatsPrivate = creator(f.callStatus, () => {
  // Links the two steps below: `call` fills it and `done` compares with it. It belongs to one run
  // of this function, so that another request can't overwrite it.
  let before: AppState['auth'];
  return {
    call: upToDate(({ auth }) => {
      // Has to be noted before the request leaves; later the state may already contain a newer
      // promotion.
      before = auth;
      return authService.callStatsPrivate();
    }),
    expect: 200,
    done: (body, { auth }) => {
      const statsPrivate = record(body, 'roles');
      // The response may be older than a promotion that the user has set up or cancelled meanwhile.
      const now = auth.statsPrivate?.promotion;
      // If there was no promotion at the start and number 7 is there now, the ids differ and 7 is
      // kept. After a cancellation `now` is undefined and replaces the promotion in the answer.
      // With equal ids the answer is used unchanged.
      const isOlder = now?.id !== before.statsPrivate?.promotion?.id;
      return { statsPrivate: isOlder ? { ...statsPrivate, promotion: now } : statsPrivate };
    },
  };
});

export const userDetails = creator(f.userDetails, () => ({
  call: upToDate(authService.userDetails),
  expect: 200,
  // Without the check for `id`, an empty answer would replace the user's record in the state.
  done: (body) => ({ userDetails: record(body, 'id') }),
}));

/** The steps of a request that changes these fields of the user's account. */
const change = (fields: AccountFields) => ({
  call: () => authService.userInfo(fields),
  // Searches for the values that were sent: `accountWith` gets the same fields as the request.
  deed: ({ dispatch }: Store) => ({ find: () => dispatch(accountWith(fields)) }),
});

export const userInfo = creator(f.userInfo, (fields: AccountFields) => ({
  ...change(fields),
  expect: 200,
  done: (body) => ({ payload: record(body, 'id') }),
}));

export const uploadImage = creator(
  f.uploadImage,
  (...picture: Parameters<typeof authService.uploadImage>) => ({
    call: () => authService.uploadImage(...picture),
    expect: 200,
    done: (body) => {
      const { media } = record(body);
      // Prefers `user_big` and falls back to `default_big` when the first is missing or empty.
      return { thumbnailPhoto: media!.user_big || media!.default_big };
    },
    log: true,
  }),
);

export const userRecommend = creator(f.userRecommend, () => ({
  call: authService.userRecommend,
  expect: 200,
  // Only the items are kept; whatever else the search result holds is dropped.
  done: (body) => ({ userRecommends: search(body, 'roles', 'products').items }),
}));
export const getProductsTotal = creator(f.getProductsTotal, () => ({
  call: authService.getProductsTotal,
  expect: 200,
  // Passes the list on uncounted; the reducer turns it into totals.
  done: (body) => ({ payload: list(body) }),
  personal: true,
  list: { append: false },
}));

// Pausing the closet for a vacation, and closing it.
const withRoles = (body: Raw<{ roles: string[] }>) => ({ payload: lists(body, 'roles') });
/** All her products have gone off sale or are back, so her lists, closet and numbers must be loaded again. */
const reloadCloset: Steps<unknown, object, object, object>['after'] = (dispatch, _, { auth }) => {
  dispatch(resetOwnProducts());
  // Without a user in the state there is no closet whose products could be reset.
  if (auth.user) dispatch(resetProductsOfUser(auth.user));
  // These two requests start together and aren't awaited, so the vacation request doesn't wait for
  // them. Each reports its result through its own actions.
  void dispatch(getProductsTotal());
  void dispatch(callStatsPrivate());
};
/** The steps of a request that gives the user this role (`on`) or takes it away. */
const turn = (role: string, on: boolean, call: typeof authService.setHolidays) => ({
  call,
  deed: ({ dispatch }: Store) => ({
    find: async () => {
      const user = await dispatch(accountNow());
      // Compares with `on`, so one test serves both directions: when the role is taken away, its
      // absence is the success. The result is the user's record instead of true, because
      // `withRoles` needs an object with `roles`.
      return user.roles.includes(role) === on && user;
    },
  }),
  expect: 200,
  done: withRoles,
});
/**
 * Unlike closing the account, a vacation changes which products are on sale, hence the `after`
 * step, here and when it ends.
 */
export const setHolidays = creator(f.setHolidays, () => ({
  ...turn('ROLE_VACATION', true, authService.setHolidays),
  after: reloadCloset,
}));
export const disableHolidays = creator(f.disableHolidays, () => ({
  ...turn('ROLE_VACATION', false, authService.disableHolidays),
  after: reloadCloset,
}));
/**
 * A 409 is reported through a family of its own, `setDisabledUserBuying`, so that it can be told
 * apart from other failures.
 */
export const setDisabledUser = creator(f.setDisabledUser, () => ({
  ...turn('ROLE_DISABLED', true, authService.setDisabledUser),
  instead: { 409: f.setDisabledUserBuying },
}));
/**
 * Looks for the absence of `ROLE_DISABLED`, the reverse of the request above.
 */
export const disableDisabledUser = creator(f.disableDisabledUser, () =>
  turn('ROLE_DISABLED', false, authService.disableDisabledUser),
);

// Payout accounts.
export const getPayoutMethods = creator(f.getPayoutMethods, () => ({
  call: authService.getPayoutMethods,
  expect: accepted,
  // Null becomes an empty object, so that readers of `paymentMethods` can access its fields
  // without a check.
  done: (body) => ({ paymentMethods: slots(body) ?? {} }),
  log: true,
}));
/**
 * Sends the fields through the same service call as `userInfo`, but also accepts a 204 and reads
 * payout accounts from the answer instead of the user's record.
 */
export const savePayoutMethod = creator(f.savePayoutMethod, (fields: AccountFields) => ({
  ...change(fields),
  expect: accepted,
  done: savedSlots,
  errored: toldRefusal,
}));
/**
 * Has neither `deed` nor `done`: no lookup tells whether the edit arrived, and the answer's body
 * is not used.
 */
export const editPayoutMethod = creator(f.editPayoutMethod, (form: AccountFields) => ({
  call: () => authService.editPayoutMethod(form),
  expect: accepted,
  errored: toldRefusal,
}));
/**
 * Here the status is the answer: 200 and 204 mean success, and anything else carries the server's
 * reason in `error`.
 */
export const checkMercadopago = creator(f.checkMercadopago, (email: string) => ({
  call: () => authService.checkMercadopago(email),
  expect: accepted,
  errored: toldRefusal,
}));

// The address from which a seller sends parcels.
export const setSellingAddress = creator(f.setSellingAddress, (fields: AccountFields) => ({
  ...change(fields),
  expect: accepted,
  // After a 204 both fields are undefined, since there is no saved record to take them from.
  done: (body) => {
    const saved = optional(body);
    return { payload: { sellingAddress: saved?.selling_address, carrier: saved?.shipping_carrier } };
  },
  errored: toldRefusal,
}));

export const sendPendingReview = creator(
  f.sendPendingReview,
  (orderId: number, review: { review: string; stars: number }) => ({
    call: () => orderService.sendReview(orderId, review),
    // Looks the review up by its order, so this needs only `orderId`, not the text or the stars.
    deed: ({ dispatch }) => ({ find: () => dispatch(reviewNow(orderId)) }),
    expect: 200,
    // The id comes from the argument, not from the body, so the action names the reviewed order
    // whatever the server returns.
    done: () => ({ orderId }),
  }),
);
