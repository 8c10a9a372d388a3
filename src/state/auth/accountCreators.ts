import type { PayoutSlots, UserRecord } from '~/base/records/account';
import type { Failure } from '../core/client';
import { errorBody } from '../core/failure';
import { request, type Request } from '../core/request';
import { brandService, type BrandFilter } from '../brand/service';
import { orderService } from '../order/service';
import * as f from './accountFamilies';
import { authService } from './service';

/** What changes with one request: names, a description, sizes, a payout, an address ... */
export type AccountFields = Record<string, unknown>;

const accepted = [200, 204];
const refusal = (failure: Failure) => ({ error: errorBody(failure) });
const slots = ({
  payment_account_bank,
  payment_account_mercadopago,
  payment_account_check,
}: PayoutSlots) => ({
  payload: { payment_account_bank, payment_account_mercadopago, payment_account_check },
});

/**
 * Brings the numbers, roles and notices of the signed-in user up to date. A sign-in that no longer counts, or an
 * account that was closed meanwhile, is signed out.
 */
export const callStatsPrivate = (): Request =>
  request(f.callStatus, {
    call: async () => {
      const answer = await authService.callStatsPrivate();
      const closed: Failure = { status: 401, token: answer.token };
      if (answer.data.roles?.includes('ROLE_DISABLED')) throw closed;
      return answer;
    },
    expect: 200,
    done: (statsPrivate) => ({ statsPrivate }),
    signOut: true,
  });

export const userDetails = (): Request =>
  request(f.userDetails, {
    call: authService.userDetails,
    expect: 200,
    done: ({ ...body }) => ({ userDetails: body }),
  });

export const userInfo = (fields: AccountFields): Request =>
  request(f.userInfo, {
    call: () => authService.userInfo(fields),
    expect: 200,
    done: ({ ...payload }) => ({ payload, code: 200 }),
    errored: ({ status }) => ({ code: status }),
  });

export const uploadImage = (...picture: Parameters<typeof authService.uploadImage>): Request =>
  request(f.uploadImage, {
    call: () => authService.uploadImage(...picture),
    expect: 200,
    done: ({ media }) => ({ thumbnailPhoto: media!.user_big || media!.default_big }),
    log: true,
  });

export const userRecommend = (): Request =>
  request(f.userRecommend, {
    call: authService.userRecommend,
    expect: 200,
    done: ({ items: [...userRecommends] }) => ({ userRecommends }),
  });
export const userProducts = (userId: number): Request =>
  request(f.userProducts, {
    call: () => authService.userProducts(userId),
    expect: 200,
    done: ([...products]) => ({ userProducts: products }),
  });
export const getProductsTotal = (): Request =>
  request(f.getProductsTotal, {
    call: authService.getProductsTotal,
    expect: 200,
    done: ([...payload]) => ({ payload }),
    hers: true,
  });
export const getSizes = (): Request =>
  request(f.getSizes, { call: authService.getSizes, expect: 200, done: ([...sizes]) => ({ sizes }) });
export const getBrands = (filter?: BrandFilter): Request =>
  request(f.getBrands, {
    call: () => brandService.getBrands(filter),
    expect: 200,
    done: ([...brands]) => ({ brands }),
  });

// The closet on vacation, or closed.
const withRoles = ({ ...payload }: { roles: string[] }) => ({ payload });
export const setHolidays = (): Request =>
  request(f.setHolidays, { call: authService.setHolidays, expect: 200, done: withRoles });
export const disableHolidays = (): Request =>
  request(f.disableHolidays, { call: authService.disableHolidays, expect: 200, done: withRoles });
export const setDisabledUser = (): Request =>
  request(f.setDisabledUser, {
    call: authService.setDisabledUser,
    expect: 200,
    done: withRoles,
    instead: { 409: f.setDisabledUserBuying },
  });
export const disableDisabledUser = (): Request =>
  request(f.disableDisabledUser, { call: authService.disableDisabledUser, expect: 200, done: withRoles });

// Where the money goes.
export const getPaymentMethods = (): Request =>
  request(f.getPaymentMethods, {
    call: authService.getPaymentMethods,
    expect: accepted,
    done: (slots) => ({ paymentMethods: slots || {} }),
    log: true,
  });
export const setPaymentMethod = (fields: AccountFields): Request =>
  request(f.setPaymentMethod, {
    call: () => authService.userInfo(fields),
    expect: accepted,
    done: slots,
    errored: refusal,
    signOut: true,
  });
export const editPaymentMethod = (form: AccountFields): Request =>
  request(f.editPaymentMethod, {
    call: () => authService.editPaymentMethod(form),
    expect: accepted,
    errored: refusal,
    signOut: true,
  });
export const checkMercadopago = (email: string): Request =>
  request(f.checkMercadopago, {
    call: () => authService.checkMercadopago(email),
    expect: accepted,
    errored: refusal,
    signOut: true,
  });
export const clearPaymentMethod = (fields: AccountFields): Request =>
  request(f.clearPaymentMethod, { call: () => authService.userInfo(fields), expect: accepted, done: slots });

// From where a seller sends.
export const setSellingAddress = (fields: AccountFields): Request =>
  request(f.setSellingAddress, {
    call: () => authService.userInfo(fields),
    expect: accepted,
    done: ({ selling_address }: Partial<UserRecord>) => ({ payload: { sellingAddress: selling_address } }),
    errored: refusal,
  });
export const setCarrier = (fields: AccountFields): Request =>
  request(f.setCarrier, {
    call: () => authService.userInfo(fields),
    expect: accepted,
    done: ({ shipping_carrier }: Partial<UserRecord>) => ({ payload: { carrier: shipping_carrier } }),
  });

export const sendPendingReview = (orderId: number, review: { review: string; stars: number }): Request =>
  request(f.sendPendingReview, {
    call: () => orderService.sendReview(orderId, review),
    expect: 200,
    done: (payload) => ({ payload, orderId }),
  });
