import { isCbu, isEmail } from '~/base/fieldRules';
import type { BankPayout, GatewayPayout } from '~/base/records/account';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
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

/** Whether it is a CBU, and not an alias. It may still have a typing error. */
export const hasCbu = (accountNumber: string) => /^\d{22}$/.test(accountNumber);
const isAlias = (accountNumber: string) => /^[\w.-]{6,20}$/.test(accountNumber);

const bankFormOf = ({ name, bank, person_id, account_number }: BankPayout): BankForm => {
  const [cuit1 = '', cuit2 = '', cuit3 = ''] = person_id.split('-');
  const cbuSelect = hasCbu(account_number) ? 'cbu' : 'alias';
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

/** What is wrong with the number or the alias of the account. */
function accountError({ accountNumber, cbuSelect }: BankForm) {
  if (hasCbu(accountNumber)) return !isCbu(accountNumber) && 'Revisá el CBU';
  if (cbuSelect === 'cbu') return 'El CBU debe tener 22 dígitos';
  return !isAlias(accountNumber) && 'Revisá el alias o el CBU';
}

export function useBankCheck(form: BankForm) {
  const { cuit1, cuit2, cuit3, name, bank, accountNumber } = form;
  return useCheckedForm(
    { name, taxId: cuit1 + cuit2 + cuit3, accountNumber, bank },
    {
      name: 'Falta el nombre del titular',
      taxId: 'Falta el CUIT o CUIL',
      accountNumber: 'Falta el CBU',
      bank: 'Elegí el banco',
    },
    {
      taxId:
        !/^\d{2}-\d{7,8}-\d$/.test([cuit1, cuit2, cuit3].join('-')) && 'Al CUIT o CUIL le faltan dígitos',
      accountNumber: accountError(form),
    },
  );
}

export const useGatewayCheck = ({ cuit1, name, email }: GatewayForm) =>
  useCheckedForm(
    { email, name, cuit1 },
    { email: 'Falta el mail', name: 'Falta el nombre', cuit1: 'Falta el DNI' },
    {
      email: !isEmail(email) && 'Revisá el mail',
      cuit1: !/^\d{7,8}$/.test(cuit1) && 'El DNI debe tener al menos 7 dígitos',
    },
  );

/** The account as the requests send it. */
export function accountOf(forms: PayoutForms, kind: PayoutKind) {
  if (kind === 'paymentAccountMercadopago') {
    const { cuit1: personId, name, email } = forms[kind];
    return { personId, name, email };
  }
  const { cuit1, cuit2, cuit3, name, bank, accountNumber } = forms[kind];
  return { personId: [cuit1, cuit2, cuit3].join('-'), name, bank, accountNumber };
}
