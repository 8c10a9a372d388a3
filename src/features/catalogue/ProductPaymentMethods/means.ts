/*
 * Describes the ways to pay as blocks of text and logos, grouped by `WayToPay` and then flattened
 * into one list for the page to draw.
 */
import type { WayToPay } from '~/base/records/checkout';
import { aboutWaysToPay, waysToPay } from '~/base/waysToPay';
import type { PictureName } from '~/ui/Picture';

export interface Means {
  /** A block without a title continues the one above it. */
  title?: string;
  subTitle?: string;
  logos?: PictureName[];
}

/**
 * The `Record` type makes a new `WayToPay` fail to compile until it has blocks here. The order of
 * the entries is the order on the page.
 */
const blocks: Record<WayToPay, Means[]> = {
  Card: [
    { title: 'Tarjetas de crédito', subTitle: aboutWaysToPay.withoutInterest, logos: ['visa', 'master'] },
    {
      subTitle: 'Hasta 6 cuotas',
      logos: [
        'visa',
        'master',
        'amex',
        'nativa',
        'banco-ciudad',
        'banco-provincia',
        'naranja',
        'cabal',
        'diners',
        'cmr',
        'tarjeta-shopping',
        'cencosud',
        'argencard',
      ],
    },
    { title: 'Tarjetas de débito', logos: ['visa', 'master', 'maestro', 'cabal'] },
  ],
  Bank: [{ title: waysToPay.Bank.name }],
  Mercadopago: [
    { title: 'Efectivo', logos: ['rapipago', 'pagofacil', 'provincianet', 'link', 'cargavirtual'] },
  ],
  Pasarela_MC: [{ title: waysToPay.Pasarela_MC.name, logos: ['mercadocredito'] }],
  Pasarela: [{ title: 'Dinero de Mercadopago', logos: ['mercadopago'] }],
};
/**
 * Card comes first with three blocks, so the two about credit cards are at 0 and 1, where the page
 * draws no divider between them.
 */
export const means = Object.values(blocks).flat();
