/*
 * Lists accounts for trying out trade and profile cases, as rows of a key, two names, a
 * description and, where needed, fields that differ from an ordinary account. Those fields are a
 * plain object if they are fixed, or a function of the market if they need ids of its sizes or
 * localities, which are known only once a market exists. The helpers above the list build the
 * parts that several rows share or that need such a lookup.
 */
import type { Market, User } from '../data/model';
import type { Row } from './people';

/**
 * A complete address but for its number. Being a function of the market, it can stand in a row as
 * it is, or be called and spread next to other fields, as the row that also lacks a tax id does.
 */
const noNumber = ({ localities }: Market): Partial<User> => ({
  sellingAddress: {
    region: localities[0]!.id,
    street: 'Acuña de Figueroa',
    number: null,
    additional: null,
    postalCode: '1180',
  },
});

/**
 * It has no `account_number`, so a row that spreads it must add one. What follows the spread wins,
 * which is how the alias row puts in a name of its own.
 */
const bank = { name: 'Payo Ambos', bank: 'Banco Cuyano', person_id: '27-30555111-4' };
/**
 * Two rows hold this same object, one of them next to a bank account.
 */
const gateway = { name: 'Gina Gate', email: 'gina.gate@pagos.test', person_id: '30555222' };

/**
 * Names must exist in the market: an unknown one throws here, while the accounts are made. If a
 * name occurs twice, the first size counts.
 */
const sizeOf = ({ sizes }: Market, name: string) => sizes.find((size) => size.name === name)!.id;

/** The sizes as the app stores them when it asks users what they like. */
const mensSizes = (market: Market): Partial<User> => {
  // `as const` keeps the literal types that `interests` asks for; without it they would widen to
  // string.
  const size = (size_type: 'top' | 'bottom' | 'shoes', name: string) => ({
    related_class: 'Size' as const,
    related_entity: sizeOf(market, name),
    size_type,
    category: { name: 'Hombre' as const },
  });
  return { interests: [size('top', 'L'), size('bottom', '44'), size('shoes', '42')] };
};

/** Accounts to try purchases, sales, payouts and further cases of the profile. */
export const traders: Row[] = [
  ['cart-mixed', 'cami.carro', 'Camila Carro', 'Cart with closets of every kind, and a price that ends soon'],
  ['cart-stale', 'vero.tarde', 'Verónica Tarde', 'Cart with products that cannot be bought any more'],
  ['unpaid', 'ursu.debe', 'Úrsula Debe', 'Purchases that wait for their payment in every way'],
  ['purchases', 'paula.compra', 'Paula Compra', 'Purchases in every state after the payment'],
  ['exchanges', 'cele.cambia', 'Celeste Cambia', 'Exchanges in every phase'],
  ['sales', 'viole.vende', 'Violeta Vende', 'Sales to ship, on their way and finished; order chats'],
  ['movements', 'mora.mueve', 'Mora Mueve', 'Movements of every kind, withdrawals, bills'],
  ['seller-no-address', 'ada.sur', 'Ada Sur', 'A sale to ship, but an address without its number', noNumber],
  ['seller-no-tax-id', 'tania.cuit', 'Tania Cuit', 'A sale to ship, but no tax id', { personId: null }],
  [
    'seller-no-data',
    'nadia.nada',
    'Nadia Nada',
    'A sale to ship, but neither the number of her house nor a tax id',
    (market) => ({ ...noNumber(market), personId: null }),
  ],
  ['seller-commission', 'deci.males', 'Delia Males', 'Pays a commission of 20.66%', { commission: 20.66 }],
  ['seller-offers', 'ofelia.oye', 'Ofelia Oye', 'More offers than fit on a page'],
  [
    'payout-both',
    'payo.ambos',
    'Payo Ambos',
    'Paid by bank and by gateway, as older accounts are',
    {
      payout: {
        payment_account_bank: { ...bank, account_number: '0000003100030555111409' },
        payment_account_mercadopago: gateway,
      },
    },
  ],
  [
    'payout-alias',
    'alia.banco',
    'Alia Banco',
    'Paid into a bank account known by its alias',
    { payout: { payment_account_bank: { ...bank, name: 'Alia Banco', account_number: 'alia.ropa.usada' } } },
  ],
  [
    'payout-gateway',
    'gina.gate',
    'Gina Gate',
    'Paid by the gateway',
    { payout: { payment_account_mercadopago: gateway } },
  ],
  [
    'showroom-premium',
    'casa.doble',
    'Casa Doble',
    'Showroom and premium at once',
    { roles: ['ROLE_SHOWROOM', 'ROLE_PREMIUM'] },
  ],
  [
    'sub-types',
    'susi.suma',
    'Susana Suma',
    'Reseller and solidary',
    { roles: ['ROLE_RESELLER', 'ROLE_SOLIDARY'] },
  ],
  ['sizes-man', 'marcos.talle', 'Marcos Talle', 'Told only sizes for men', mensSizes],
  [
    'sizes-woman',
    'mora.talle',
    'Morena Talle',
    'Sizes from before she could tell what she likes',
    (market) => ({
      sizes: { top: sizeOf(market, 'M'), bottom: sizeOf(market, '28'), shoes: sizeOf(market, '37') },
    }),
  ],
];
