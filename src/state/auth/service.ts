/*
 * Describes the requests about the account, from signing in and PINs to the closet, the payout
 * accounts and the totals. The sign-ins with a password, Apple, Google or a PIN share one helper,
 * so that a new one aborts the one still running. Paths with `getUser` are built when the method
 * is called, so they follow the user of that moment.
 */
import type {
  PayoutSlots,
  PrivateStatsRecord,
  SignInAnswer,
  StatusCount,
  UserRecord,
} from '~/base/records/account';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { PartnerMotiveLists } from '~/base/records/partner';
import { address } from '~/base/address';
import { ApiClient, callsWith, type Failure, type RequestOptions } from '../core/client';
import { formData } from '../core/form';
import { asHer, member, own } from '../core/member';
import { getToken, getUser } from '../core/session';
import { newSignIn } from './attempt';

/** The app doesn't need the body of the response. */
type Done = unknown;
/** The response is the updated user. The app needs only her roles. */
type Roles = { roles: string[] };

/**
 * `newSignIn` runs at each call: it aborts the earlier request and gives this one a fresh signal.
 * `tryPassword` uses `login` as well, so checking a password also aborts a running sign-in.
 */
const signIn = (way: string, body: object) =>
  ApiClient.post<SignInAnswer>(`/authentication/${way}`, body, newSignIn());

export const authService = {
  login: (username: string, password: string) => signIn('login', { username, password }),
  loginApple: (token: string, clientUser: string) => signIn('apple', { token, clientUser }),
  loginGoogle: (token: string) => signIn('google', { token }),

  pinLoginOptions: (identifier: string) =>
    ApiClient.post<{ EMAIL?: string; SMS?: string }>('/authentication/logins/pins/options', { identifier }),
  requestPin: (identifier: string, channel: 'EMAIL' | 'SMS', recoverPassword = false) =>
    ApiClient.post<Done>('/authentication/logins/pins/requests', { identifier, channel, recoverPassword }),
  loginPin: (identifier: string, pin: string) => signIn('logins/pins', { identifier, pin }),
  resetPassword: (password: string, validate?: boolean) =>
    member.patch<Done>(own`/password`, { password, validate }),
  // The choice goes out as a number, 1 for true and 0 for false, unlike the booleans that
  // `requestPin` and `validateAccount` send.
  resendPin: (identifier: string, forceSms = false) =>
    ApiClient.post<Done>('/authentication/users/pins/resends', { identifier, forceSms: Number(forceSms) }),
  resendPinWhatsapp: (identifier: string) =>
    ApiClient.post<Done>('/authentication/users/pins/resends/whatsapps', { identifier }),
  sendPinViaCall: (identifier: string) =>
    ApiClient.post<Done>('/authentication/users/pins/calls', { identifier }),

  userExist: (identifier: string) =>
    ApiClient.post<Done>('/authentication/identifiers/exists', { identifier }),
  // Doesn't use `signIn`, although the answer has the same type: this request gets no signal, so
  // `endSignIn` doesn't abort it, and it doesn't abort a running sign-in.
  register: (form: object) => ApiClient.post<SignInAnswer>('/authentication/registers', form),
  cancelRegistration: (body: { identifier: string }) => member.post<Done>('/authentication/cancels', body),
  verifyPin: (pin: string, options?: RequestOptions) => member.post<Done>(own`/pins`, { pin }, options),
  phoneRegister: (phone: string) => member.patch<Done>(own`/phone`, { phone }),
  phoneRegisterWhatsapp: (phone: string) => member.patch<Done>(own`/phone/whatsapp`, { phone }),
  validateEmail: (email: string) => member.patch<Done>(own`/email`, { email }),
  /** Sends a PIN to the present e-mail, or with `validatePhone` to the present phone, before it is changed. */
  validateAccount: (email: string, validatePhone = false) =>
    member.post<Done>(own`/accounts/validations`, { email, validatePhone }),

  /**
   * If she has closed her account on another device, her session ends here too: the sign-in asks her whether she wants
   * to open it again.
   */
  callStatsPrivate: () =>
    asHer(async () => {
      const answer = await callsWith(getToken).get<PrivateStatsRecord>(own`/stats/private`);
      // If the response has no body, `roles` is undefined and the answer is returned as it came.
      const { roles } = (answer.data ?? {}) as Partial<PrivateStatsRecord>;
      // The request itself has succeeded, so the failure is built by hand. Status 401 makes it
      // look like a refused session, and `user` is taken over from the answer.
      const closed: Failure = { status: 401, user: answer.user };
      if (roles?.includes('ROLE_DISABLED')) throw closed;
      return answer;
    }),
  userDetails: () => member.get<UserRecord>(address`/users/${getUser()}`),
  userInfo: (fields: object) => member.patch<UserRecord>(address`/users/${getUser()}`, fields),
  /** With "normal" uploads `path`, the original picture, with "compressed" `uri`, a smaller copy. */
  uploadImage: (image: { path?: string; uri?: string }, mode: 'normal' | 'compressed') => {
    const uri = (mode === 'normal' ? image.path : image.uri) ?? '';
    // React Native takes a file in a form as an object with `uri`, `name` and `type`, and reads
    // the picture from `uri` when it sends the form.
    const picture = { uri, name: 'file.png', type: 'multipart/form-data' };
    return member.post<Pick<UserRecord, 'media'>>(own`/media`, formData([['media', picture]]));
  },
  userRecommend: () => member.get<{ items: ClosetRecord[] }>(own`/recommend?page=1&pageSize=8`),

  setHolidays: () => member.post<Roles>(own`/vacations/enables`, {}),
  disableHolidays: () => member.post<Roles>(own`/vacations/enables/disables`, {}),
  setDisabledUser: () => member.post<Roles>(own`/disables`, {}),
  // The reverse of `setDisabledUser`: it opens the closed account again, hence the route
  // `/enables`.
  disableDisabledUser: () => member.post<Roles>(own`/enables`, {}),

  // Reading uses `/payment/methods` and editing `/payments/methods`. The two routes differ by one
  // letter, so they can't share a constant.
  getPayoutMethods: () => member.get<PayoutSlots>(own`/payment/methods`),
  editPayoutMethod: (form: object) => member.post<Done>(own`/payments/methods`, { form }),
  checkMercadopago: (email: string) => member.post<Done>('/checks/mercadopagos', { email }),

  // `countProducts` can add up these rows by tab: 3 with STATUS_PAUSED and 2 with STATUS_VACATION
  // give 5 `pausedProducts`.
  getProductsTotal: () => ApiClient.get<StatusCount[]>(address`/products/${getUser()}/user/totals`),
  getSettings: () => member.get<{ partner: PartnerMotiveLists }>('/settings'),
};
