/*
 * Renders a red title and up to two lines under it. The time limit to pay depends on the order's
 * status and the waiting text on whether `until` is given, so both, one or neither may appear.
 */
import { StyleSheet } from 'react-native';
import dayjs from '~/base/dayjs';
import { deadline } from '~/base/orders/statusText';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { terms } from '~/base/terms';
import { waitText } from '~/blocks/orders/unanswered';
import { ZofText } from '~/ui/text';
import { PaymentTitle } from './PaymentInReview';

interface UnansweredNoteProps {
  order: OrderRecord | OrderGroupRecord;
  /** Until when the buyer has to wait. In milliseconds. */
  until?: number;
}

/** Tells the buyer that her payment hasn't arrived, and what she can do. */
export function UnansweredNote({ order, until }: UnansweredNoteProps) {
  // The limit runs from the creation of the order, not from now. If it were 30 minutes, an order
  // created at 10:00 would give 10:30.
  const end = dayjs(order.date_created).add(terms.minutesToPay, 'minute').toISOString();
  return (
    <>
      <PaymentTitle red>TU PAGO TODAVÍA NO LLEGÓ</PaymentTitle>
      {order.status === 'STATUS_CREATED' && (
        <ZofText fontSize={15} style={styles.text}>
          {deadline(end, 'pagar')}
        </ZofText>
      )}
      {until !== undefined && (
        <ZofText fontSize={15} style={styles.text}>
          {waitText(until)}
        </ZofText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
