import { terms } from '~/base/terms';
import type { Tip } from '../shared/TipsSheet';

/** Most sellers pay the commission that these texts mention. */
const tipsFor = (sellingPrice: string): Tip[] => [
  { title: 'Qué significa cada precio?', isHeading: true },
  { title: 'Precio original:', text: 'Es el precio que pagaste el producto cuando lo compraste.' },
  {
    title: sellingPrice,
    text: 'Es el valor al que lo querés vender.',
    checks: [
      'Tiene que ser menor que el precio original.',
      'Si es un producto usado, te sugerimos que sea el 50% del precio al que lo compraste.',
    ],
  },
  { title: 'Para vos:', text: 'Es el valor que ganás al momento de vender el producto.' },
  {
    text: 'Cuál es la comisión de Molbrani?',
    more:
      'La comisión de Molbrani es del 20,6% + IVA por cada producto vendido. ' +
      `Esto significa que vos ganás el ${terms.sellersPart}% del precio de venta publicado.`,
    note: `Por ejemplo, si el precio de venta de tu prenda es $100, vos recibís $${terms.sellersPart} (${terms.sellersPart}% de $100).`,
  },
  {
    text:
      'En el 20,66% están incluidos los costos de los pasarelas de pago (5%) y todos nuestros servicios:\n' +
      'Plataforma, atención al cliente, logística, devoluciones, entre otros.',
  },
  { picture: 'commission' },
];

export const tips = tipsFor('Precio de venta:');
export const showroomTips = tipsFor('Precio de promo:');
