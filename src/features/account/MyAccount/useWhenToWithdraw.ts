import { orderQuery } from '~/base/orders/lists';
import { saleTabs } from '~/base/orders/tabs';
import dayjs from '~/base/dayjs';
import type { BalanceRecord } from '~/base/records/money';
import type { OrderRecord } from '~/base/records/order';
import { terms } from '~/base/terms';
import { useAnswer } from '~/blocks/useAnswer';
import { ask } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { orderService } from '~/state/order/service';

type Sale = Pick<OrderRecord, 'date_finalized' | 'financial_records'>;

/**
 * The day from which enough money can be withdrawn, because that of the last finished sales is released by then.
 * Undefined if they don't bring enough.
 */
export function withdrawalDay({ ready, cooldownFromSales }: BalanceRecord, finished: Sale[]) {
  const releases = finished
    .map(({ date_finalized: end, financial_records: records = [] }) => ({
      day: dayjs(end).add(terms.daysToWithdraw, 'days'),
      value: records.reduce((sum, { state, value }) => sum + (state === 'COOLDOWN' ? value : 0), 0),
    }))
    .sort((a, b) => a.day.diff(b.day));
  const earned = releases.reduce((sum, { value }) => sum + value, 0);
  // Nobody knows from which sale the money is that she has spent meanwhile. So it is taken from the first ones.
  let sum = ready - Math.max(0, earned - cooldownFromSales);
  return releases.find(({ value }) => {
    sum += value;
    return value > 0 && sum >= terms.leastWithdrawal;
  })?.day;
}

/** Says when the user can withdraw money, if she has too little now. Undefined while it isn't known. */
export function useWhenToWithdraw(totals: BalanceRecord): string | undefined {
  const { ready, cooldownFromSales, pending } = totals;
  const isSoon = ready + cooldownFromSales >= terms.leastWithdrawal;
  const isTooEarly = ready < terms.leastWithdrawal && isSoon;
  const { answer, failed } = useAnswer(isTooEarly ? totals : undefined, async () => {
    const search = orderQuery('', saleTabs.finished);
    const { body } = await ask(() => orderService.getSellerOrders(search, 0, 50, 'DESC'), list);
    return body && { day: withdrawalDay(totals, body) };
  });
  if (answer?.day) return `Podés retirar\ndesde el ${answer.day.format('D [de] MMMM')}`;
  if (isTooEarly && !answer && !failed) return undefined;
  return ready + cooldownFromSales + pending >= terms.leastWithdrawal
    ? `Podés retirar a los ${terms.daysToWithdraw} días de completada la venta`
    : `Podés retirar desde $${terms.leastWithdrawal}`;
}
