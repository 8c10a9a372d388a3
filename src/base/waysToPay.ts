import type { WayToPay } from './records/checkout';

interface Description {
  /** The name that the buyer reads when she chooses, and on a purchase that is paid this way. */
  name: string;
  subtitle: string;
  /** A name of `ui/Picture`. */
  icon: string;
  /**
   * The page that tells the buyer how to pay after she has ordered. Null if the gateway takes the payment.
   */
  dataPage: 'PaymentDataTransfer' | 'PaymentDataRapipago' | null;
  /** Whether the buyer uploads a receipt, which the staff check. */
  hasReceipt: boolean;
  /** The value of `paymentMethod` in the marketing events. */
  methodKey: string;
  /** The value of `payment_type` in the marketing event of a purchase. */
  paymentType: string;
}

/**
 * All ways to pay besides account money, in the order in which the buyer sees them. When you add one, the
 * type check fails in all other places that have to know about it. Only `aboutWaysToPay` below is up to you.
 */
export const waysToPay = {
  Card: {
    name: 'Tarjeta de débito y crédito',
    subtitle: '',
    icon: 'credit-card',
    dataPage: null,
    hasReceipt: false,
    methodKey: 'card',
    paymentType: 'tarjeta',
  },
  Bank: {
    name: 'Transferencia bancaria',
    subtitle: '',
    icon: 'bank',
    dataPage: 'PaymentDataTransfer',
    hasReceipt: true,
    methodKey: 'bank',
    paymentType: 'transferencia',
  },
  Mercadopago: {
    name: 'Pago Fácil, Rapipago, y otros',
    subtitle: '· efectivo',
    icon: 'cash',
    dataPage: 'PaymentDataRapipago',
    hasReceipt: false,
    methodKey: 'offline',
    paymentType: 'efectivo',
  },
  Pasarela: {
    name: 'Dinero en Mercado Pago',
    subtitle: '',
    icon: 'wallet',
    dataPage: null,
    hasReceipt: false,
    methodKey: 'mp_account_money',
    paymentType: '',
  },
  Pasarela_MC: {
    name: 'Mercado Crédito',
    subtitle: '· Comprá ahora y pagá en cuotas después, sin tarjeta!',
    icon: 'calendar',
    dataPage: null,
    hasReceipt: false,
    methodKey: 'mp_loan',
    paymentType: '',
  },
  // `as const` keeps the literal names of the icons, so that the type check can tell whether `Picture` has
  // them.
} as const satisfies Record<WayToPay, Description>;

export const allWays = Object.keys(waysToPay) as WayToPay[];

/** The marketing services' name for a way to pay. */
export const paymentTypeToMethodKey = (type: WayToPay): string => waysToPay[type].methodKey;

/** Texts of other pages that mention the ways to pay. No check reminds you to change them with the table. */
export const aboutWaysToPay = {
  withoutInterest: 'Hasta 3 cuotas sin interés',
  cards: 'Tarjetas de crédito y débito',
  others: 'Efectivo y transferencia bancaria',
  inShort: 'con tarjeta, en efectivo o por transferencia.',
  choice: 'Elegí cómo pagar: tarjeta de crédito o débito, transferencia, Rapipago, Pago Fácil o MercadoPago.',
  refunds: [
    '- Si pagaste con Tarjeta, te devolvimos tu dinero de la misma forma. Lo vas a ver en el resumen de tu tarjeta.',
    '- Si pagaste con Crédito de Mercadopago, Pagofacil, ProvinciaNet o Redlink: te devolvimos tu dinero a tu cuenta de Mercadopago registrada con tu mail.',
    `- Si pagaste con Crédito de ZOF, Rapipago o Transferencia bancaria: te devolvimos tu dinero como crédito en cuenta en ZOF. Con esté crédito podés:
* Comprar en cualquier vestidor.
* Retirarlo por transferencia bancaria o Mercadopago. Esto lo tenés que solicitar en la sección Mi Cuenta con el botón Retirar.
Si pagaste con crédito de cambios, vuelve a tu cuenta igual que antes: es solo para comprar.`,
  ],
};
