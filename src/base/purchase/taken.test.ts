import type { ConfirmOrderRequest, PaymentRecord } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';
import { isPaymentAccepted } from './taken';

const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
const group = (status: OrderGroupRecord['status'], payment: Partial<PaymentRecord> | null = null) =>
  ({ status, financial_record_in: payment }) as OrderGroupRecord;
const made = group('STATUS_CREATED');
const transfer = group(WAITING, { type: 'Bank' });
const card = { type: 'Mercadopago', method: 'andina' } as const;
const counter = { type: 'Mercadopago', method: 'rapipago' } as const;

const byTransfer = { paymentInType: 'Bank' } as ConfirmOrderRequest;
const byCard = { paymentInType: 'Mercadopago', cardToken: 'x' } as ConfirmOrderRequest;
const byCash = { paymentInType: 'Mercadopago', mercadoPagoMethod: 'pagofacil' } as ConfirmOrderRequest;
const atGateway = { paymentInType: 'Pasarela' } as ConfirmOrderRequest;

test.each<[string, OrderGroupRecord, OrderGroupRecord, ConfirmOrderRequest, boolean]>([
  ['paid, whatever was asked for', made, group('STATUS_ACCREDITED', card), byTransfer, true],
  ['a transfer', made, transfer, byTransfer, true],
  ['the transfer of an earlier tap', transfer, transfer, byTransfer, false],
  ['a transfer, though a card was to pay', made, transfer, byCard, false],
  ['a card that is being charged', transfer, group(WAITING, card), byCard, true],
  ['a card that was refused', made, group('STATUS_CANCELLED_BY_PAYMENT', card), byCard, true],
  ['another cash network', made, group(WAITING, counter), byCash, false],
  [
    'a cash network in capitals',
    made,
    group(WAITING, counter),
    { ...byCash, mercadoPagoMethod: 'RAPIPAGO' },
    true,
  ],
  ['the gateway', made, group(WAITING, { ...card, method: 'PASARELA' }), atGateway, true],
  ['it lapsed', transfer, group('STATUS_CANCELLED_BY_PAYMENT', { type: 'Bank' }), byTransfer, false],
])('the payment that the server has is the one that was asked for: %s', (_, before, now, asked, is) => {
  expect(isPaymentAccepted(now, before, asked)).toBe(is);
});
