const STATUS = {
  STATUS_CREATED: 'Pendiente confirmación',
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN: 'Pendiente de Pago',
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_PENDING: 'Pendiente - Pago en revisión',
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_BANK: 'Pendiente - Comprobante en revisión',
  STATUS_RECEIVED: 'Recibido',
  STATUS_RECEIVED_OFFICE: 'Recibido por ZOF',
  STATUS_COMPLETED_UNDELIVERED: 'Completado - No entregado',
  STATUS_COMPLETED_DELIVERED: 'Completado',
  STATUS_COMPLETED_DELIVERED_VERIFY: 'Completado - Cambio Verificado',
  STATUS_COMPLETED_DELIVERED_BEATEN: 'Completado - Cambio Vencido',
  STATUS_CANCELLED_BY_REFUND: 'Devuelto - No enviado',
  STATUS_CANCELLED_BY_PAYMENT: 'Cancelado - Falta de Pago',
  STATUS_CANCELLED_BY_UNCONFIRMED: 'Cancelado - Sin Confirmar',
  STATUS_CANCELLED_BY_BUYER: 'Cancelado - Por Compradora',
  STATUS_CHANGE_REQUESTED: 'Recibido - Cambio Solicitado',
  STATUS_ACCREDITED: 'En proceso - Preparando',
  STATUS_SENDING: 'En proceso - Enviando',
  STATUS_UNDELIVERED: 'Entrega fallida - Devolviendo',
  STATUS_RESEND: 'Reenviado',
  STATUS_CHANGE_REQUESTED_VERIFIED: 'Recibido - Cambio verificado',
};
export type OrderStatus = keyof typeof STATUS;

/** Typed as strings, so that `includes` accepts whatever status an order has. */
const group = (...codes: OrderStatus[]): readonly string[] => codes;

const METHOD = {
  cobroexpress: 'Cobro Express',
  cargavirtual: 'Carga Virtual',
  pagofacil: 'Pago Fácil',
  bapropagos: 'Provincia NET Pagos',
  redlink: 'Red Link',
  rapipago: 'Rapipago',
};

export const orderConstants = {
  STATUS,

  // The statuses that each tab of the order lists requests.
  SALES_PENDING: group('STATUS_ACCREDITED'),
  SALES_SENDING: group('STATUS_SENDING', 'STATUS_UNDELIVERED', 'STATUS_RESEND'),
  SALES_FINISHED: group(
    'STATUS_RECEIVED',
    'STATUS_COMPLETED_UNDELIVERED',
    'STATUS_COMPLETED_DELIVERED',
    'STATUS_CANCELLED_BY_REFUND',
    'STATUS_CHANGE_REQUESTED',
  ),
  PURCHASES_PENDING: group('STATUS_WAITING_ON_FINANCIAL_RECORD_IN'),
  PURCHASES_IN_PROCESS: group('STATUS_ACCREDITED', 'STATUS_SENDING', 'STATUS_UNDELIVERED', 'STATUS_RESEND'),
  PURCHASES_FINISHED: group(
    'STATUS_RECEIVED',
    'STATUS_COMPLETED_UNDELIVERED',
    'STATUS_CANCELLED_BY_REFUND',
    'STATUS_CHANGE_REQUESTED',
    'STATUS_COMPLETED_DELIVERED',
  ),
  PURCHASES_CANCELLED: group('STATUS_CANCELLED_BY_PAYMENT', 'STATUS_CANCELLED_BY_BUYER'),

  /** The buyer's tabs. */
  TAP_STATUS: {
    PENDING: 'pending',
    IN_PROGRESS: 'inProcess',
    FINISHED: 'finished',
    CANCELLED: 'cancelled',
  } as const,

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
