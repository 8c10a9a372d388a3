import type { Market, Product } from '../data/model';
import { admit, freeSku, relate } from '../data/programme';
import { isOnSale } from '../data/products';
import { account, type Row } from './people';

/** The other sides of the reseller, and resellers whose case is another. */
export const partners: Row[] = [
  ['supplier-1', 'sol.ropero', 'Sol Ropero', 'Supplier of the reseller', { roles: ['ROLE_SUPPLIER'] }],
  [
    'supplier-2',
    'lara.percha',
    'Lara Percha',
    'Supplier of the reseller: all her SKUs are taken',
    { roles: ['ROLE_SUPPLIER'] },
  ],
  [
    'reseller-inactive',
    'ines.pausa',
    'Inés Pausa',
    'Reseller whose programme is switched off',
    { roles: ['ROLE_RESELLER'] },
  ],
  [
    'showroom-reseller',
    'taller.luz',
    'Taller Luz',
    'Showroom that is a reseller too',
    { roles: ['ROLE_SHOWROOM', 'ROLE_RESELLER'] },
  ],
];

export function addProgramme(market: Market) {
  const reseller = account(market, 'reseller');
  const sol = relate(market, reseller, account(market, 'supplier-1'), { code: 'SOL' });
  const lara = relate(market, reseller, account(market, 'supplier-2'), { code: 'LARA', garments: 2 });
  const sell = (product: Product, relation: typeof sol) =>
    Object.assign(product, { relation, sku: freeSku(relation) });
  const [first, second, third, fourth] = reseller.products.filter(isOnSale);
  sell(first!, sol);
  sell(second!, lara);
  sell(third!, lara);
  fourth!.sku = 'PROPIA1';

  admit(market, account(market, 'reseller-inactive'), false);
  relate(market, account(market, 'showroom-reseller'), account(market, 'supplier-1'), { code: 'LUZ' });
}
