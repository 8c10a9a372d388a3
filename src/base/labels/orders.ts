/** The texts of all states. */
const STATUS = {
  STATUS_CREATED: 'Pendiente confirmación',
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN: 'Pendiente de Pago',
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_PENDING: 'Pendiente - Pago en revisión',
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_BANK: 'Pendiente - Comprobante en revisión',
  STATUS_ACCREDITED: 'En proceso - Preparando',
  STATUS_SENDING: 'En proceso - Enviando',
  STATUS_UNDELIVERED: 'Entrega fallida - Devolviendo',
  STATUS_RESEND: 'Reenviado',
  STATUS_RECEIVED: 'Recibido',
  STATUS_RECEIVED_OFFICE: 'Recibido por ZOF',
  STATUS_CHANGE_REQUESTED: 'Recibido - Cambio Solicitado',
  STATUS_CHANGE_REQUESTED_VERIFIED: 'Recibido - Cambio verificado',
  STATUS_COMPLETED_DELIVERED: 'Completado',
  STATUS_COMPLETED_DELIVERED_VERIFY: 'Completado - Cambio Verificado',
  STATUS_COMPLETED_DELIVERED_BEATEN: 'Completado - Cambio Vencido',
  STATUS_COMPLETED_UNDELIVERED: 'Completado - No entregado',
  STATUS_CANCELLED_BY_REFUND: 'Devuelto - No enviado',
  STATUS_CANCELLED_BY_PAYMENT: 'Cancelado - Falta de Pago',
  STATUS_CANCELLED_BY_BUYER: 'Cancelado - Por Compradora',
  STATUS_CANCELLED_BY_UNCONFIRMED: 'Cancelado - Sin Confirmar',
};
/**
 * Follows the keys of `STATUS`, so a state needs a text there before a tab can list it:
 * `satisfies` below rejects a misspelt or unknown one.
 */
export type OrderStatus = keyof typeof STATUS;

/**
 * Shared by the seller's sending tab and the buyer's tab in process, so a change reaches both. `as
 * const` keeps the exact names, because plain strings would not pass as `OrderStatus`.
 */
const onTheWay = ['STATUS_SENDING', 'STATUS_UNDELIVERED', 'STATUS_RESEND'] as const;
/**
 * Sales and purchases use this same list. A refunded order counts as finished here, while
 * `PURCHASES_CANCELLED` holds only cancellations for lack of payment or by the buyer.
 */
const finished = [
  'STATUS_RECEIVED',
  'STATUS_COMPLETED_UNDELIVERED',
  'STATUS_CANCELLED_BY_REFUND',
  'STATUS_CHANGE_REQUESTED',
  'STATUS_COMPLETED_DELIVERED',
] as const;

/** The statuses that each tab of the order lists requests. */
const requested = {
  SALES_PENDING: ['STATUS_ACCREDITED'],
  SALES_SENDING: onTheWay,
  SALES_FINISHED: finished,
  PURCHASES_PENDING: ['STATUS_WAITING_ON_FINANCIAL_RECORD_IN'],
  PURCHASES_IN_PROCESS: ['STATUS_ACCREDITED', ...onTheWay],
  PURCHASES_FINISHED: finished,
  PURCHASES_CANCELLED: ['STATUS_CANCELLED_BY_PAYMENT', 'STATUS_CANCELLED_BY_BUYER'],
} satisfies Record<string, readonly OrderStatus[]>;

/**
 * The keys also become `OFFLINE_METHODS`, in this order, so a network added here joins both the
 * names and that list.
 */
const METHOD = {
  cobroexpress: 'Cobro Express',
  cargavirtual: 'Carga Virtual',
  pagofacil: 'Pago Fácil',
  bapropagos: 'Provincia NET Pagos',
  redlink: 'Red Link',
  rapipago: 'Rapipago',
};

/**
 * Spreading `requested` puts each tab's list beside the texts, as in
 * `orderConstants.SALES_PENDING`. A tab named like a property further down would be overwritten by
 * it.
 */
export const orderConstants = {
  STATUS,
  ...requested,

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
