/*
 * These tests pin the Spanish texts, tabs and progress that an order's status leads to. Finished
 * and exchanged orders go through `statusText`, once for the buyer and once for the seller, while
 * unpaid purchases go through `getMessage`, which also looks at the payment and the deadline. The
 * rows use literal texts, so a changed label fails here too.
 */
import dayjs from '../dayjs';
import type { PaymentRecord } from '../records/checkout';
import { progressOf } from './progress';
import { getMessage, statusText } from './statusText';
import { purchaseTabs, saleTabs, tabOf } from './tabs';

/**
 * `requested` decides whether the other two flags count on a completed order: `change(false,
 * true)` still reads "Completado". With `change(true)` the exchange has expired, but `punishment`
 * skips that text and falls back to the plain label.
 */
const change = (requested: boolean, verified = false, punishment = false) => ({
  change_status: { requested, verified, punishment },
});

test.each([
  ['STATUS_COMPLETED_DELIVERED', change(false, true), 'Completado', 'Completado'],
  [
    'STATUS_COMPLETED_DELIVERED',
    change(true, true, true),
    'Completado - Cambio Verificado',
    'Completado - Cambio Verificado',
  ],
  ['STATUS_COMPLETED_DELIVERED', change(true), 'Completado - Cambio Vencido', 'Completado - Cambio Vencido'],
  ['STATUS_COMPLETED_DELIVERED', change(true, false, true), 'Completado', 'Completado'],
  [
    'STATUS_CHANGE_REQUESTED',
    change(true, true),
    'Recibido - Cambio verificado',
    'Recibido - Cambio Solicitado',
  ],
  ['STATUS_CHANGE_REQUESTED', change(true), 'Recibido - Cambio Solicitado', 'Recibido - Cambio Solicitado'],
  ['STATUS_CHANGE_REQUESTED_VERIFIED', {}, 'Recibido - Cambio verificado', 'Recibido - Cambio verificado'],
  ['STATUS_CANCELLED_BY_PAYMENT', {}, 'Cancelado - Falta de pago', 'Cancelado - Falta de pago'],
  ['STATUS_OF_TOMORROW', {}, '', ''],
])('%s with %j', (code, more, bought, sold) => {
  // The cast lets a row hold a code that the type doesn't know, such as STATUS_OF_TOMORROW, which
  // has to give an empty text instead of failing.
  const order = { status: code as 'STATUS_RECEIVED', ...more };
  expect([statusText(order), statusText(order, true)]).toEqual([bought, sold]);
});

// A payment in review hides the deadline, even though those rows have one. Without a checkpoint
// the text is the bare "Tiempo vencido", as there is no date to name.
test.each<[Partial<PaymentRecord> | null, string | null, string]>([
  [{ type: 'Bank', status: 'STATUS_PROCESSING' }, '2027-03-03T14:05', 'Pendiente - Comprobante en revisión'],
  [{ type: 'Mercadopago', method: 'visa' }, '2027-03-03T14:05', 'Pendiente - Pago en revisión'],
  [
    { type: 'Mercadopago', method: 'rapipago' },
    '2027-03-03T14:05',
    'Tenés hasta el 3 mar a las 14:05 hs. para pagar',
  ],
  [
    { type: 'Mercadopago', method: 'red_nueva', ref_id: '1234' },
    '2027-03-03T14:05',
    'Tenés hasta el 3 mar a las 14:05 hs. para pagar',
  ],
  [
    { type: 'Mercadopago', method: 'PASARELA' },
    '2027-03-03T14:05',
    '¿Todavía no pagaste? Tenés hasta el 3 mar a las 14:05 hs. para hacerlo',
  ],
  [{ type: 'Bank', status: 'CREATED' }, null, 'Tiempo vencido'],
  [null, null, 'Tiempo vencido'],
])('a payment %j until %s', (payment, checkpoint, text) => {
  // Months count from 0, so this is 1 March 2027, two days before the deadline in the rows. With
  // the real clock, `deadline` would switch to its "Tiempo vencido: tenías" text once that date
  // had passed.
  jest.useFakeTimers({ now: new Date(2027, 2, 1) });
  const status = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
  expect(getMessage({ status, financial_record_in: payment as PaymentRecord, checkpoint })).toBe(text);
  jest.useRealTimers();
});

test.each([
  ['STATUS_WAITING_ON_FINANCIAL_RECORD_IN_PENDING', 'Pendiente - Pago en revisión', undefined, 'pending'],
  ['STATUS_WAITING_ON_FINANCIAL_RECORD_IN_BANK', 'Pendiente - Comprobante en revisión', undefined, 'pending'],
  ['STATUS_COMPLETED_DELIVERED_VERIFY', 'Completado - Cambio Verificado', 'finished', 'finished'],
  ['STATUS_COMPLETED_DELIVERED_BEATEN', 'Completado - Cambio Vencido', 'finished', 'finished'],
])('%s is told and listed like what it means', (status, text, sale, purchase) => {
  const isPending = purchase === 'pending';
  // The payment is null, so the review texts can only come from the status itself.
  const order = { status: status as 'STATUS_RECEIVED', financial_record_in: null, checkpoint: null };
  expect(isPending ? getMessage(order) : statusText(order)).toBe(text);
  expect([tabOf(saleTabs, status), tabOf(purchaseTabs, status)]).toEqual([sale, purchase]);
});

test('a parcel moves on each day, and arrives only when the carrier says so', () => {
  // The extra hour keeps the age away from the border between two days. Each full day adds 14 to
  // the first 20, so 3 days give 62 and 5 give 90, where it stops. A date in the future, from -3,
  // gives 90 too.
  const after = (days: number) =>
    progressOf({
      status: 'STATUS_TRAVELING',
      delivered_date: dayjs().subtract(days, 'day').subtract(1, 'hour').format(),
    }).position;
  expect([0, 1, 2, 3, 4, 5, 30, -3].map(after)).toEqual([20, 34, 48, 62, 76, 90, 90, 90]);
  expect(progressOf({ status: 'STATUS_TRAVELING' })).toEqual({ position: 50, text: 'En camino' });
  expect(progressOf({ status: 'STATUS_WAITING_PICKUP' })).toEqual({
    position: 80,
    text: 'Listo para retirar',
  });
  // Every object inherits `toString`, so a plain lookup in a table would find a function. It must
  // count as an unknown status.
  expect(progressOf({ status: 'toString' as 'STATUS_IDLE' })).toEqual({ position: 0, text: '' });
});
