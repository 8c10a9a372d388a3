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
import { addFile } from '~/platform/file';
import { ApiClient } from '../core/client';
import { mine } from '../core/mine';
import { getHeaders, getMultipartAuthData, getUser } from '../core/session';
import { newSignIn } from './attempt';

/** Accepted, without a body that matters. */
type Done = unknown;
/** The updated user, of whom the roles count. */
type Roles = { roles: string[] };

const signIn = (way: string, body: object) =>
  ApiClient.post<SignInAnswer>(`/authentication/${way}`, body, newSignIn());

export const authService = {
  login: (username: string, password: string) => signIn('login', { username, password }),
  loginFb: (token: string) => signIn('facebook', { token }),
  loginApple: (token: string, clientUser: string) => signIn('apple', { token, clientUser }),
  loginGoogle: (token: string) => signIn('google', { token }),

  pinLoginOptions: (identifier: string) =>
    ApiClient.post<{ EMAIL?: string; SMS?: string }>('/authentication/logins/pins/options', { identifier }),
  requestPin: (identifier: string, channel: 'EMAIL' | 'SMS', recoverPassword = false) =>
    ApiClient.post<Done>('/authentication/logins/pins/requests', { identifier, channel, recoverPassword }),
  loginPin: (identifier: string, pin: string) => signIn('logins/pins', { identifier, pin }),
  resetPassword: (password: string, validate?: boolean) =>
    mine.patch<Done>('/password', { password, validate }),
  resendPin: (identifier: string, forceSms = false) =>
    ApiClient.post<Done>('/authentication/users/pins/resends', { identifier, forceSms: Number(forceSms) }),
  resendPinWhatsapp: (identifier: string) =>
    ApiClient.post<Done>('/authentication/users/pins/resends/whatsapps', { identifier }),
  sendPinViaCall: (identifier: string) =>
    ApiClient.post<Done>('/authentication/users/pins/calls', { identifier }),

  userExist: (identifier: string) =>
    ApiClient.post<Done>('/authentication/identifiers/exists', { identifier }),
  register: (form: object) => ApiClient.post<SignInAnswer>('/authentication/registers', form),
  cancelRegistration: (body: { identifier: string }) =>
    ApiClient.post<Done>('/authentication/cancels', body, getHeaders()),
  verifyPin: (pin: string) => mine.post<Done>('/pins', { pin }),
  phoneRegister: (phone: string) => mine.patch<Done>('/phone', { phone }),
  phoneRegisterWhatsapp: (phone: string) => mine.patch<Done>('/phone/whatsapp', { phone }),
  validateEmail: (email: string) => mine.patch<Done>('/email', { email }),
  /** Sends a PIN to the present e-mail, or phone, before it is changed. */
  validateAccount: (email: string, validatePhone = false) =>
    mine.post<Done>('/accounts/validations', { email, validatePhone }),

  callStatsPrivate: () => mine.get<PrivateStatsRecord>('/stats/private'),
  userDetails: () => mine.get<UserRecord>(''),
  userInfo: (fields: object) => mine.patch<UserRecord>('', fields),
  /** The picture as the picker gave it ("normal"), or its smaller copy. */
  uploadImage: async (image: { path?: string; uri?: string }, mode: 'normal' | 'compressed') => {
    const { user, headers } = getMultipartAuthData();
    const uri = (mode === 'normal' ? image.path : image.uri) ?? '';
    const form = new FormData();
    await addFile(form, 'media', { uri, name: 'file.png', type: 'multipart/form-data' });
    return ApiClient.post<Pick<UserRecord, 'media'>>(address`/users/${user}/media`, form, headers);
  },
  userRecommend: () => mine.get<{ items: ClosetRecord[] }>('/recommend?page=1&pageSize=8'),

  setHolidays: () => mine.post<Roles>('/vacations/enables'),
  disableHolidays: () => mine.post<Roles>('/vacations/enables/disables'),
  setDisabledUser: () => mine.post<Roles>('/disables'),
  disableDisabledUser: () => mine.post<Roles>('/enables'),

  getPaymentMethods: () => mine.get<PayoutSlots>('/payment/methods'),
  editPaymentMethod: (form: object) => mine.post<Done>('/payments/methods', { form }),
  checkMercadopago: (email: string) => ApiClient.post<Done>('/checks/mercadopagos', { email }, getHeaders()),

  userProducts: (userId: number) => ApiClient.get<unknown[]>(address`/products/${userId}/user`),
  getProductsTotal: () => ApiClient.get<StatusCount[]>(address`/products/${getUser()}/user/totals`),
  getSizes: () => ApiClient.get<unknown[]>('/sizes'),
  getSettings: () => ApiClient.get<{ partner: PartnerMotiveLists }>('/settings', getHeaders()),
};
