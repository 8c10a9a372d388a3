import type { PayoutSlots } from '~/base/records/account';
import { email, type Field, filled, like, record } from '../core/fields';
import { refuse } from '../core/refuse';
import { mustWork } from './mishaps';

const bank = record({
  personId: like(/^\d{2}-\d{7,8}-\d$/, 'a tax id'),
  name: filled,
  bank: filled,
  accountNumber: like(/^(\d{22}|[\w.-]{6,20})$/, '22 digits or an alias'),
});
const gateway = record({ personId: like(/^\d{7,8}$/, 'a document number'), name: filled, email });

const weights = [7, 1, 3, 9];
/** A block of a bank account's number, with its check digit. The weights count from the right. */
function checked(digits: string) {
  const last = digits.length + 1;
  const sum = [...digits].reduce((all, digit, i) => all + Number(digit) * weights[(last - i) % 4]!, 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}
/** A valid number for a bank account. */
export const cbuOf = (account: number): string =>
  checked('0000003') + checked(String(account).padStart(13, '0'));

/** This address is always refused, so that people can see how the app shows the error. */
export const UNPAYABLE = 'sin-cuenta@zof.test';

export function mustBePayable(address: string) {
  if (address.toLowerCase() !== UNPAYABLE) return;
  throw refuse(400, 'Esta cuenta todavía no puede recibir dinero.');
}

// Each form replaces all payout slots, because a user is paid into one account only.

export const bankPayout: Field<PayoutSlots> = (value, name) => {
  const { personId, accountNumber, ...rest } = bank(value, name);
  mustWork(accountNumber);
  return { payment_account_bank: { ...rest, person_id: personId, account_number: accountNumber } };
};

export const gatewayPayout: Field<PayoutSlots> = (value, name) => {
  const { personId, ...rest } = gateway(value, name);
  mustBePayable(rest.email);
  return { payment_account_mercadopago: { ...rest, person_id: personId } };
};

export const anyPayout: Field<PayoutSlots> = (value, name) =>
  (value && typeof value === 'object' && 'email' in value ? gatewayPayout : bankPayout)(value, name);
