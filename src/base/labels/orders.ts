/** The tabs of "Ventas" and "Mis compras". */
export type SaleTab = 'pending' | 'sending' | 'finished';
export type PurchaseTab = 'pending' | 'inProcess' | 'finished' | 'cancelled';

/** The text, and the tabs that list the order for the seller and for the buyer: null if none does. */
type OrderState = readonly [text: string, sale: SaleTab | null, purchase: PurchaseTab | null];

const states = {
  STATUS_CREATED: ['Pendiente confirmación', null, null],
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN: ['Pendiente de Pago', null, 'pending'],
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_PENDING: ['Pendiente - Pago en revisión', null, 'pending'],
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_BANK: ['Pendiente - Comprobante en revisión', null, 'pending'],
  STATUS_ACCREDITED: ['En proceso - Preparando', 'pending', 'inProcess'],
  STATUS_SENDING: ['En proceso - Enviando', 'sending', 'inProcess'],
  STATUS_UNDELIVERED: ['Entrega fallida - Devolviendo', 'sending', 'inProcess'],
  STATUS_RESEND: ['Reenviado', 'sending', 'inProcess'],
  STATUS_RECEIVED: ['Recibido', 'finished', 'finished'],
  STATUS_RECEIVED_OFFICE: ['Recibido por ZOF', null, null],
  STATUS_CHANGE_REQUESTED: ['Recibido - Cambio Solicitado', 'finished', 'finished'],
  STATUS_CHANGE_REQUESTED_VERIFIED: ['Recibido - Cambio verificado', 'finished', 'finished'],
  STATUS_COMPLETED_DELIVERED: ['Completado', 'finished', 'finished'],
  STATUS_COMPLETED_DELIVERED_VERIFY: ['Completado - Cambio Verificado', 'finished', 'finished'],
  STATUS_COMPLETED_DELIVERED_BEATEN: ['Completado - Cambio Vencido', 'finished', 'finished'],
  STATUS_COMPLETED_UNDELIVERED: ['Completado - No entregado', 'finished', 'finished'],
  STATUS_CANCELLED_BY_REFUND: ['Devuelto - No enviado', 'finished', 'finished'],
  STATUS_CANCELLED_BY_PAYMENT: ['Cancelado - Falta de Pago', null, 'cancelled'],
  STATUS_CANCELLED_BY_BUYER: ['Cancelado - Por Compradora', null, 'cancelled'],
  STATUS_CANCELLED_BY_UNCONFIRMED: ['Cancelado - Sin Confirmar', null, null],
} satisfies Record<string, OrderState>;
export type OrderStatus = keyof typeof states;

const all = Object.entries<OrderState>(states);
/** Typed as strings, so that `includes` accepts whatever status an order has. */
const codes = (isIn: (state: OrderState) => boolean): readonly string[] =>
  all.filter(([, state]) => isIn(state)).map(([code]) => code);
const sales = (tab: SaleTab) => codes(([, sale]) => sale === tab);
const purchases = (tab: PurchaseTab) => codes(([, , purchase]) => purchase === tab);

const METHOD = {
  cobroexpress: 'Cobro Express',
  cargavirtual: 'Carga Virtual',
  pagofacil: 'Pago Fácil',
  bapropagos: 'Provincia NET Pagos',
  redlink: 'Red Link',
  rapipago: 'Rapipago',
};

export const orderConstants = {
  /** The texts of all states. */
  STATUS: Object.fromEntries(all.map(([code, [text]]) => [code, text])) as Record<OrderStatus, string>,

  // The statuses that each tab of the order lists requests.
  SALES_PENDING: sales('pending'),
  SALES_SENDING: sales('sending'),
  SALES_FINISHED: sales('finished'),
  PURCHASES_PENDING: purchases('pending'),
  PURCHASES_IN_PROCESS: purchases('inProcess'),
  PURCHASES_FINISHED: purchases('finished'),
  PURCHASES_CANCELLED: purchases('cancelled'),

  CHANGE_MOTIVE_AS_LIST: [
    { name: 'No me quedó bien el talle', value: 'SIZE' },
    { name: 'El producto está en mal estado', value: 'BAD_PRODUCT' },
    { name: 'No me gustó el producto', value: 'BAD_DESCRIPTION' },
    { name: 'No es la prenda que compré', value: 'WRONG_PRODUCT' },
  ],

  /** The networks where a purchase is paid in cash. */
  METHOD,
  OFFLINE_METHODS: Object.keys(METHOD),
};
