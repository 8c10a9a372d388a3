/*
 * Builds the ten clauses of the agreement as data, which Agreement renders in order. Only two
 * values vary: the closet, in bold in the second clause, and the date in the third. With '5 de
 * marzo de 2024' that sentence ends in ' (5 de marzo de 2024).', and with an empty string neither
 * the date nor its brackets appear. Some terms are stated twice and have to change together, such
 * as the minimum of three months in the third and seventh clauses, or the warning in the tenth,
 * which the header of the chat shows too.
 */
import type { ReactNode } from 'react';
import { ZofBoldText } from '~/ui/text';

/**
 * Agreement numbers the clauses by their place in the array, while each heading spells out its own
 * ordinal, so moving or removing a clause means changing the headings after it: without the third
 * one, 'CUARTA: PRECIO DE VENTA' would be above paragraphs 3.1 to 3.4. A paragraph is a plain
 * string unless part of it needs a style, as the bold closet does. Agreement wraps each one in a
 * text element with its own key, so the fragment used for that needs none.
 */
interface Clause {
  /**
   * Also the React key of the clause in Agreement, so two clauses can't have the same heading.
   */
  heading: string;
  /** Their numbers come from their order. */
  paragraphs: ReactNode[];
}

/**
 * The contract that both sides sign. `closet` is the closet that sells the garments, `since` the first day of the
 * agreement.
 */
export const clausesOf = (closet: string, since: string): Clause[] => [
  {
    heading: 'PRIMERA: OBJETO',
    paragraphs: [
      'El COMITENTE encarga al CONSIGNATARIO la venta de los productos que le entregue en consignación, a través de la plataforma MOLBRANI (en adelante, “el sitio”).',
    ],
  },
  {
    heading: 'SEGUNDA: MODO DE COMERCIALIZACIÓN',
    paragraphs: [
      <>
        El CONSIGNATARIO ofrecerá y venderá los productos en MOLBRANI, a través de su vestidor:{' '}
        <ZofBoldText>{closet}</ZofBoldText>
      </>,
      'Los productos podrán pagarse con cualquiera de los medios de pago que ofrezca el sitio.',
    ],
  },
  {
    heading: 'TERCERA: VIGENCIA',
    paragraphs: [
      `Este acuerdo tendrá una vigencia mínima de 3 (TRES) meses, contados desde la fecha en que el CONSIGNATARIO aceptó al COMITENTE${since && ` (${since})`}. Cumplido ese plazo, se renovará automáticamente por tiempo indeterminado, hasta que el COMITENTE reclame sus productos a través del chat interno o el CONSIGNATARIO se los devuelva por considerar que no pueden venderse.`,
    ],
  },
  {
    heading: 'CUARTA: PRECIO DE VENTA',
    paragraphs: [
      'El CONSIGNATARIO propondrá el precio de venta de cada producto a través del chat interno y el COMITENTE deberá aprobarlo. Si el COMITENTE no respondiera dentro de los 5 (CINCO) días hábiles, el precio se considerará aprobado.',
      'El CONSIGNATARIO podrá ofrecer los productos con promociones y descuentos, siempre que se lo anuncie al COMITENTE a través del chat interno como mínimo 3 días antes.',
      'Los precios podrán aumentarse o reducirse por el mismo procedimiento.',
      'Si un comprador hiciera una oferta por un producto, el CONSIGNATARIO se la comunicará al COMITENTE, que tendrá 24hs para responderla. Si no lo hiciera en ese plazo, la decisión quedará a cargo del CONSIGNATARIO.',
    ],
  },
  {
    heading: 'QUINTA: RETRIBUCIÓN DEL CONSIGNATARIO',
    paragraphs: [
      'Por cada producto vendido le corresponderá al COMITENTE el 50% del precio de venta. El CONSIGNATARIO conservará como retribución el resto, una vez descontados los costos y la comisión del sitio.',
      'El porcentaje del COMITENTE se calculará sobre los importes que el CONSIGNATARIO haya cobrado efectivamente, una vez descontadas las promociones y los descuentos.',
    ],
  },
  {
    heading: 'SEXTA: RECEPCIÓN DE PRODUCTOS',
    paragraphs: [
      'El COMITENTE informará cada entrega en su panel de ZAR EDU, en “entrega de prendas”, y el CONSIGNATARIO la confirmará. Solo se contarán los productos que el CONSIGNATARIO haya aceptado para la venta.',
      'El COMITENTE declara que los productos son suyos, que los adquirió de manera lícita y que son auténticos, y mantendrá indemne al CONSIGNATARIO frente a cualquier reclamo por estos motivos.',
      'El CONSIGNATARIO conservará los productos con cuidado, pero no será responsable por sus defectos ni por su desgaste. Los guardará junto con los productos de otros clientes.',
      'El CONSIGNATARIO le informará al COMITENTE, a través del chat interno, cualquier daño o pérdida de los productos.',
    ],
  },
  {
    heading: 'SÉPTIMA. DEVOLUCIÓN DE LOS PRODUCTOS',
    paragraphs: [
      'Cumplidos los 3 meses de vigencia mínima, el CONSIGNATARIO podrá devolverle al COMITENTE todos los productos que no se hayan vendido, o ambas partes podrán acordar que sigan a la venta.',
    ],
  },
  {
    heading: 'OCTAVA. RENDICIÓN DE CUENTAS. PAGOS',
    paragraphs: [
      'Ambas partes podrán ver la liquidación de las ventas en su panel de ZAR EDU.',
      'Las liquidaciones serán mensuales. Cada venta se incluirá en la liquidación del mes en que el CONSIGNATARIO la haya cobrado. Por ejemplo, un producto vendido el 25 de marzo y cobrado el 5 de abril se incluirá en la liquidación de abril.',
      'El CONSIGNATARIO le pagará al COMITENTE lo que resulte de cada liquidación dentro de los 5 primeros días hábiles del mes siguiente.',
      'El COMITENTE mantendrá actualizados en su panel los datos necesarios para recibir los pagos.',
      'El CONSIGNATARIO informará cada pago en su panel y el COMITENTE confirmará que lo recibió.',
    ],
  },
  {
    heading: 'NOVENA: EXCLUSIVIDAD',
    paragraphs: ['Ambas partes se comprometen a vender sus productos exclusivamente en MOLBRANI.'],
  },
  {
    heading: 'DÉCIMA: NOTIFICACIONES',
    paragraphs: [
      'El chat interno de ZAR EDU es el único canal oficial de comunicación entre las partes. MOLBRANI no podrá cubrir a ninguna de ellas por comunicaciones realizadas por fuera de ese medio.',
    ],
  },
];
