/*
 * Lists the buyer's total first, then her credit lines and, for a returned order, the refund,
 * which is asked for separately.
 */
import { Fragment } from 'react';
import { creditLines, isReturned, positiveMoney, refundLines } from '~/base/orders/summary';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { useAnswer } from '~/blocks/useAnswer';
import { refundOf } from '~/state/order/refund';
import { Divider } from '~/ui/layout/Divider';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { Line } from './Line';

/** What the buyer pays, the account money that she uses, and what she got back for an exchange. */
export function BuyerTotal({ order }: { order: OrderRecord | OrderGroupRecord }) {
  // Only a returned order passes its id; for others the key is undefined.
  const asked = useAnswer(isReturned(order) ? order.id : undefined, () => refundOf(order));
  const { answer: refund } = asked;
  // The other lines don't wait for the refund. Labels serve as keys below, so credit and refund
  // lines must not share one.
  const refunded = refund === undefined ? [] : refundLines(order, refund);
  return (
    <>
      <Line strong label="TOTAL PEDIDO" amount={positiveMoney(order.buying_total)} />
      {[...creditLines(order), ...refunded].map((line) => (
        <Fragment key={line.label}>
          <Divider />
          <Line {...line} />
        </Fragment>
      ))}
      {asked.failed && <RetryNotice onRetry={asked.retry} />}
    </>
  );
}
