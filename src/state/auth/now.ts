import { instantOf } from '~/base/dayjs';
import type { PrivateStatsRecord, UserRecord } from '~/base/records/account';
import { record } from '../core/body';
import type { AppThunk } from '../store';
import * as f from './accountFamilies';
import { authService } from './service';

/** What is sent of the account when something of it changes: names, a description, an address, a payout ... */
export type AccountFields = Record<string, unknown>;

/** Reads her record of which nobody knows what became of it; the pages that show it follow. */
export const accountNow = (): AppThunk<Promise<UserRecord>> => async (dispatch) => {
  const user = record((await authService.userDetails()).data, 'id', 'roles');
  dispatch(f.userDetails.done({ userDetails: user }));
  return user;
};

/** The same for her private numbers. */
export const statsNow = (): AppThunk<Promise<PrivateStatsRecord>> => async (dispatch) => {
  const stats = record((await authService.callStatsPrivate()).data, 'roles');
  dispatch(f.callStatus.done({ statsPrivate: stats }));
  return stats;
};

const idOf = (one?: { id: number } | null) => one?.id;

/** What the server knows of her, under the names by which it is sent. */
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

/** Ids come as numbers or as texts, lists in any order, and what is empty may be missing. */
function agrees(known: unknown, sent: unknown): boolean {
  if (Array.isArray(sent)) return [...sent].sort().join() === [...((known as unknown[]) ?? [])].sort().join();
  if (typeof sent !== 'object' || sent === null) return String(known ?? '') === String(sent ?? '');
  return Object.entries(sent).every(([name, value]) => agrees((known as AccountFields)?.[name], value));
}

/** Her record, once it says what was sent. */
export const accountWith =
  (fields: AccountFields): AppThunk<Promise<UserRecord | false>> =>
  async (dispatch) => {
    const [user, stats] = await Promise.all([dispatch(accountNow()), dispatch(statsNow())]);
    return agrees(asSent(user, stats), fields) && user;
  };
