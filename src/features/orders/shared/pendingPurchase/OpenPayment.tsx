/*
 * Combines two independent signs of an unfinished payment: the status of the purchase, and what
 * `useAnswerToPayment` knows about the last attempt. Either is enough for the title, and each adds
 * its own line of text below it.
 */
import { StyleSheet } from 'react-native';
import { formatTimeString } from '~/base/dates';
import dayjs from '~/base/dayjs';
import { deadline } from '~/base/orders/statusText';
import type { OrderGroupRecord } from '~/base/records/order';
import { terms } from '~/base/terms';
import { ZofText } from '~/ui/text';
import { PaymentTitle } from './PaymentState';
import { useAnswerToPayment } from './useOpenPayment';

/** Tells the buyer that her payment hasn't arrived, and what she can do. Empty if she hasn't tried to pay. */
export function OpenPayment({ order }: { order: OrderGroupRecord }) {
  const { isOpen, until } = useAnswerToPayment(order.id);
  // In this status the deadline for paying is shown. An open attempt alone gives just the title
  // and, if `until` is known, the request to wait.
  const isUnconfirmed = order.status === 'STATUS_CREATED';
  if (!isUnconfirmed && !isOpen) return null;
  // Counted from the creation of the purchase, not from the last attempt. If `minutesToPay` were
  // 30, a purchase created at 10:00 would have to be paid by 10:30.
  const end = dayjs(order.date_created).add(terms.minutesToPay, 'minute').toISOString();
  return (
    <>
      <PaymentTitle red>TU PAGO TODAVÍA NO LLEGÓ</PaymentTitle>
      {isUnconfirmed && (
        <ZofText fontSize={15} style={styles.text}>
          {deadline(end, 'pagar')}
        </ZofText>
      )}
      {until !== undefined && (
        <ZofText fontSize={15} style={styles.text}>
          Puede que lo estemos cobrando. Para que no pagues dos veces, esperá hasta las{' '}
          {formatTimeString(until)}.
        </ZofText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
