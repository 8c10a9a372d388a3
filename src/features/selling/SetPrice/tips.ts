/*
 * Builds the tips of the price page from fixed Spanish texts, filling in the label of the selling
 * price and two percentages. If the caller passes undefined as the commission, the standard one
 * from `terms` is used, and the same standard decides whether the picture is appended at the end.
 */
import { formatCurrency } from '~/base/money';
import { terms } from '~/base/terms';
import type { Tip } from '../shared/TipsSheet';

/** `commission` is the seller's own, in percent, so that the tips and the table on the page name the same numbers. */
export function tipsFor(sellingPrice: string, commission = 100 - terms.sellersPart): Tip[] {
  // Both parts come from one commission, so they add up to 100 before formatting. A commission of
  // 30 gives 30 and 70. The example in the tips uses a price of $100 because the percentage and
  // the amount are then the same number.
  const [kept, hers] = [commission, 100 - commission].map(formatCurrency);
  return [
    { title: 'Qué significa cada precio?', isHeading: true },
    { title: 'Precio original:', text: 'Es el precio que pagaste el producto cuando lo compraste.' },
    {
      title: `${sellingPrice}:`,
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
        `La comisión de Molbrani es del ${kept}% por cada producto vendido, con IVA incluido. ` +
        `Esto significa que vos ganás el ${hers}% del precio de venta publicado.`,
      note: `Por ejemplo, si el precio de venta de tu prenda es $100, vos recibís $${hers} (${hers}% de $100).`,
    },
    {
      text:
        `En el ${kept}% están incluidos los costos de las pasarelas de pago y todos nuestros servicios:\n` +
        'Plataforma, atención al cliente, logística, devoluciones, entre otros.',
    },
    // The picture shows the commission that most sellers pay.
    ...(commission === 100 - terms.sellersPart ? [{ picture: 'commission' } as const] : []),
  ];
}
