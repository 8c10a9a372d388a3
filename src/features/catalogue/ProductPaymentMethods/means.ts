import type { PictureName } from '~/ui/Picture';

export interface Means {
  /** Without one it belongs to the block above. */
  title?: string;
  subTitle?: string;
  logos?: PictureName[];
}

export const means: Means[] = [
  { title: 'Tarjetas de crédito', subTitle: 'Hasta 3 cuotas sin interés', logos: ['visa', 'master'] },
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
  { title: 'Transferencia bancaria' },
  { title: 'Efectivo', logos: ['rapipago', 'pagofacil', 'provincianet', 'link', 'cargavirtual'] },
  { title: 'Mercado Crédito', logos: ['mercadocredito'] },
  { title: 'Dinero de Mercadopago', logos: ['mercadopago'] },
];
