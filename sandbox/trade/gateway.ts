import type { CardIssuerRecord, CashMethodRecord, InstallmentOption } from '~/base/records/checkout';
import { logo } from '../data/photos';
import { cents } from './amounts';

interface Issuer {
  /** The brand, as the gateway calls it. */
  id: string;
  type: 'credit_card' | 'debit_card' | 'prepaid_card';
  digits: number;
  /** The number of digits in the security code. */
  code: number;
  picture: string;
  /** The numbers of instalments that it offers. Some of `gateway` are codes, see `meant`. */
  gateway?: number[];
  aggregator?: number[];
}

// The keys are the first four digits of a card.
const issuers: Record<string, Issuer> = {
  4500: {
    id: 'andina',
    type: 'credit_card',
    digits: 16,
    code: 3,
    picture: 'snow-capped-mountain',
    gateway: [1, 13, 16, 7, 8],
    aggregator: [1, 3, 9, 12],
  },
  3700: {
    id: 'pampera',
    type: 'credit_card',
    digits: 15,
    code: 4,
    picture: 'sheaf-of-rice',
    aggregator: [1, 3, 6],
  },
  5300: { id: 'austral', type: 'credit_card', digits: 16, code: 3, picture: 'compass' },
  4020: {
    id: 'andina-debito',
    type: 'debit_card',
    digits: 16,
    code: 3,
    picture: 'mountain',
    aggregator: [1],
  },
  4600: { id: 'recarga', type: 'prepaid_card', digits: 16, code: 3, picture: 'coin', aggregator: [1] },
  5999: { id: 'lejana', type: 'credit_card', digits: 16, code: 3, picture: 'ringed-planet', aggregator: [1] },
};
export const issuerOf = (digits: string): Issuer | undefined => issuers[digits.slice(0, 4)];

/** Brands and cash networks that the marketplace doesn't accept. */
export const deniedIds = ['lejana', 'bapropagos'];
export const deniedTypes = ['prepaid_card'];

export function issuerRecords(bin: string): CardIssuerRecord[] {
  const issuer = issuerOf(bin);
  if (!issuer) return [];
  const { id, type, digits, code, picture } = issuer;
  const settings = [{ card_number: { length: digits }, security_code: { length: code } }];
  return [{ id, payment_type_id: type, secure_thumbnail: logo(picture), settings }];
}

/** The number of instalments that a code of the gateway stands for. */
const meant: Record<number, number> = { 13: 3, 16: 6, 7: 12, 8: 18 };

export function installments(bin: string, value: number): InstallmentOption[] {
  const { id, gateway, aggregator }: Partial<Issuer> = issuerOf(bin) ?? { id: 'otra', aggregator: [1] };
  const plan = (mode: InstallmentOption['processing_mode'], amounts: number[]): InstallmentOption => ({
    processing_mode: mode,
    payment_method_id: id!,
    payer_costs: amounts.map((amount) => {
      const times = (mode === 'gateway' && meant[amount]) || amount;
      // Up to three instalments are free of interest, more cost 4 % each.
      const rate = times <= 3 ? 0 : times * 4;
      const total = cents(value * (1 + rate / 100));
      return {
        installments: amount,
        installment_amount: cents(total / times),
        installment_rate: rate,
        total_amount: total,
      };
    }),
  });
  return [
    ...(gateway ? [plan('gateway', gateway)] : []),
    ...(aggregator ? [plan('aggregator', aggregator)] : []),
  ];
}

const networks: [id: string, name: string, type: string, picture: string][] = [
  ['pagofacil', 'Pago Fácil', 'ticket', 'yellow-circle'],
  ['rapipago', 'Rapipago', 'ticket', 'orange-circle'],
  ['cobroexpress', 'Cobro Express', 'ticket', 'blue-circle'],
  ['cargavirtual', 'Carga Virtual', 'ticket', 'purple-circle'],
  ['bapropagos', 'Provincia NET Pagos', 'ticket', 'green-circle'],
  ['redlink', 'Red Link', 'atm', 'atm-sign'],
  // A network that is newer than the app.
  ['kiosco', 'Kiosco Cerca', 'ticket', 'convenience-store'],
  ['andina', 'Tarjeta Andina', 'credit_card', 'snow-capped-mountain'],
];

/** All payment methods of the gateway. Those paid in cash have the type "ticket" or "atm". */
export const gatewayMethods = (): CashMethodRecord[] =>
  networks.map(([id, name, type, picture]) => ({
    id,
    name,
    payment_type_id: type,
    secure_thumbnail: logo(picture),
  }));

export const isCashNetwork = (wanted: string) =>
  networks.some(([id, , type]) => id === wanted && type !== 'credit_card');
