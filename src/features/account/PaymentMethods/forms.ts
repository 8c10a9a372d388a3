import { isEmail } from '~/base/fieldRules';
import type { BankPayout, GatewayPayout } from '~/base/records/account';
import type { PayoutKind, SavedAccounts } from './options';

export interface BankForm {
  name: string;
  /** The three groups of the tax id. */
  cuit1: string;
  cuit2: string;
  cuit3: string;
  accountNumber: string;
  bank: string;
  /** With "cbu" the field for the account accepts only digits. Only a saved alias can be changed to another alias. */
  cbuSelect: 'cbu' | 'alias';
}
export interface GatewayForm {
  email: string;
  name: string;
  /** The number of the identity document. */
  cuit1: string;
}
export interface PayoutForms {
  paymentAccountBank: BankForm;
  paymentAccountMercadopago: GatewayForm;
}

export const emptyForms: PayoutForms = {
  paymentAccountBank: {
    name: '',
    cuit1: '',
    cuit2: '',
    cuit3: '',
    accountNumber: '',
    bank: '',
    cbuSelect: 'cbu',
  },
  paymentAccountMercadopago: { email: '', name: '', cuit1: '' },
};

export const isCbu = (accountNumber: string) => /^\d{22}$/.test(accountNumber);
const isAlias = (accountNumber: string) => /^[\w.-]{6,20}$/.test(accountNumber);

const bankFormOf = ({ name, bank, person_id, account_number }: BankPayout): BankForm => {
  const [cuit1 = '', cuit2 = '', cuit3 = ''] = person_id.split('-');
  const cbuSelect = isCbu(account_number) ? 'cbu' : 'alias';
  return { name, bank, cuit1, cuit2, cuit3, accountNumber: account_number, cbuSelect };
};
const gatewayFormOf = ({ name, email, person_id }: GatewayPayout): GatewayForm => ({
  name,
  email,
  cuit1: person_id.replaceAll('-', ''),
});

/** The forms, filled in with the saved accounts. */
export const formsOf = (saved: SavedAccounts): Partial<PayoutForms> => ({
  ...(saved.paymentAccountBank && { paymentAccountBank: bankFormOf(saved.paymentAccountBank) }),
  ...(saved.paymentAccountMercadopago && {
    paymentAccountMercadopago: gatewayFormOf(saved.paymentAccountMercadopago),
  }),
});

const isBankFormValid = ({ cuit1, cuit2, cuit3, name, bank, accountNumber, cbuSelect }: BankForm) =>
  /^\d{2}-\d{7,8}-\d$/.test([cuit1, cuit2, cuit3].join('-')) &&
  !!name &&
  !!bank &&
  (isCbu(accountNumber) || (cbuSelect === 'alias' && isAlias(accountNumber)));

const isGatewayFormValid = ({ cuit1, name, email }: GatewayForm) =>
  /^\d{7,8}$/.test(cuit1) && !!name && isEmail(email);

export const isFormValid = (forms: PayoutForms, kind: PayoutKind): boolean =>
  kind === 'paymentAccountBank' ? isBankFormValid(forms[kind]) : isGatewayFormValid(forms[kind]);

/** The account as the requests send it. */
export function accountOf(forms: PayoutForms, kind: PayoutKind) {
  if (kind === 'paymentAccountMercadopago') {
    const { cuit1: personId, name, email } = forms[kind];
    return { personId, name, email };
  }
  const { cuit1, cuit2, cuit3, name, bank, accountNumber } = forms[kind];
  return { personId: [cuit1, cuit2, cuit3].join('-'), name, bank, accountNumber };
}
