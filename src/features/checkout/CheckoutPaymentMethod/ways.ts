import type { PictureName } from '~/ui/Picture';

interface Look {
  title: string;
  subtitle?: string;
  icon: PictureName;
}
/** It is confirmed at once. */
interface Direct extends Look {
  option: 'Bank' | 'Pasarela' | 'Pasarela_MC';
}
/** It asks for more on a page of its own. */
interface Detailed extends Look {
  option: 'Card' | 'Mercadopago';
  page: 'CheckoutPaymentMethodCreditCard' | 'CheckoutPaymentMethodCash';
  /** As the marketing services call it. */
  key: string;
}
export type Way = Direct | Detailed;

/** What can pay beside account money, by its name among the options of a purchase. */
export const ways: Way[] = [
  {
    option: 'Card',
    title: 'Tarjeta de débito y crédito',
    icon: 'credit-card',
    page: 'CheckoutPaymentMethodCreditCard',
    key: 'card',
  },
  { option: 'Bank', title: 'Transferencia bancaria', icon: 'bank' },
  {
    option: 'Mercadopago',
    title: 'Pago Fácil, Rapipago, y otros',
    subtitle: '· efectivo',
    icon: 'cash',
    page: 'CheckoutPaymentMethodCash',
    key: 'offline',
  },
  { option: 'Pasarela', title: 'Dinero en Mercado Pago', icon: 'wallet' },
  {
    option: 'Pasarela_MC',
    title: 'Mercado Crédito',
    subtitle: '· Comprá ahora y pagá en cuotas después, sin tarjeta!',
    icon: 'calendar',
  },
];
