import { instantOf } from '~/base/dayjs';
import type { PrivateStatsRecord, UserRecord } from '~/base/records/account';
import { record } from '../core/body';
import { readNow } from '../core/now';
import type { AppThunk } from '../store';
import * as f from './accountFamilies';
import { authService } from './service';

/** Fields of the account, with the names that requests use: a name, an address, a payout account ... */
export type AccountFields = Record<string, unknown>;

/** Loads the user's record. */
export const accountNow = () =>
  readNow(
    authService.userDetails,
    (body) => record(body, 'id', 'roles'),
    (user) => f.userDetails.done({ userDetails: user }),
  );

/** Loads the user's private numbers. */
export const statsNow = () =>
  readNow(
    authService.callStatsPrivate,
    (body) => record(body, 'roles'),
    (stats) => f.callStatus.done({ statsPrivate: stats }),
  );

const idOf = (one?: { id: number } | null) => one?.id;

/** The account as the server has it, with the names that requests use. */
function asSent(user: UserRecord, stats: PrivateStatsRecord): AccountFields {
  const { payment_account_bank: bank, payment_account_mercadopago: gateway } = user;
  const { region, postal_code: postalCode, ...street } = user.selling_address ?? {};
  return {
    firstName: user.first_name,
    lastName: user.last_name,
    description: user.description,
    birthDate: stats.birth_date && new Date(instantOf(stats.birth_date)).toJSON(),
    gender: stats.gender,
    sizeTop: idOf(user.size_top),
    sizeBottom: idOf(user.size_bottom),
    sizeShoes: idOf(user.size_shoes),
    brands: user.brands.map(idOf),
    sellingAddress: { ...street, postalCode, region: idOf(region) },
    shippingCarrier: user.shipping_carrier.map(idOf),
    paymentAccountBank: bank && { ...bank, personId: bank.person_id, accountNumber: bank.account_number },
    paymentAccountMercadopago: gateway && { ...gateway, personId: gateway.person_id },
    clearPaymentAccounts: user.payment_account_check ? [] : [1],
  };
}

/**
 * Whether the server has the value that was sent. Ids can be numbers or texts, lists can have any order, and
 * empty values can be missing.
 */
function agrees(known: unknown, sent: unknown): boolean {
  if (Array.isArray(sent)) return [...sent].sort().join() === [...((known as unknown[]) ?? [])].sort().join();
  if (typeof sent !== 'object' || sent === null) return String(known ?? '') === String(sent ?? '');
  return Object.entries(sent).every(([name, value]) => agrees((known as AccountFields)?.[name], value));
}

/** Resolves to the user's record if the server has saved these fields, otherwise to false. */
export const accountWith =
  (fields: AccountFields): AppThunk<Promise<UserRecord | false>> =>
  async (dispatch) => {
    const [user, stats] = await Promise.all([dispatch(accountNow()), dispatch(statsNow())]);
    return agrees(asSent(user, stats), fields) && user;
  };
