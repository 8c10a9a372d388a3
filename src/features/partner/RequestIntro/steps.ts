/*
 * Holds the words of the introduction for suppliers and for resellers, with the form that each
 * leads to. The percentages are computed from the shared terms, so a change there reaches both
 * pages. The reseller's commission is what remains of the sellers' part after the suppliers' part:
 * terms of 80 and 50 would read as 30%.
 */
import { terms } from '~/base/terms';

interface HowTo {
  title: string;
  /**
   * The tuple fixes the number at four. The page makes one card and asks for one numbered picture
   * for each text, so a fifth step needs a wider type and a picture that ends in 5.
   */
  steps: [string, string, string, string];
  /** The beginning of the names of its pictures. */
  pictures: string;
  action: string;
  /**
   * The route that the button opens, once the user is signed in.
   */
  form: 'ResellerRequestFormScreen' | 'ResellerReceiverRequestFormScreen';
}

/** The content of the page for each of its two routes. */
export const howTos: Record<'ResellerRequestScreen' | 'ResellerReceiverRequestScreen', HowTo> = {
  ResellerRequestScreen: {
    title: 'VENDÉ SIN OCUPARTE DE NADA',
    steps: [
      'Contanos qué querés vender y te conectamos con el mejor revendedor para vos.',
      'Entregá tus prendas en consignación a tu revendedor.',
      `Aprobá los precios. Tu revendedor vende las prendas en ZOF. Vos recibís el ${terms.suppliersPart}% del valor.`,
      'Vendiste, recibí el crédito en cuenta en ZOF. Usalo para comprar o retirar.',
    ],
    pictures: 'howto_supplier_step',
    action: 'SOLICITAR UN REVENDEDOR',
    form: 'ResellerRequestFormScreen',
  },
  ResellerReceiverRequestScreen: {
    title: 'ESCALÁ TUS VENTAS CON ZAR EDU',
    steps: [
      'Completá tu perfil y capacitate online para que te seleccionemos.',
      'Te conectamos con los mejores vendedores según tu perfil.',
      'Recibí las prendas en consignación y publicalas en tu vestidor.',
      `Vendiste! Despachá las ventas y cobrá el ${terms.sellersPart - terms.suppliersPart}% de comisión.`,
    ],
    pictures: 'howto_step',
    action: 'CONVERTITE EN REVENDEDOR',
    form: 'ResellerReceiverRequestFormScreen',
  },
};
