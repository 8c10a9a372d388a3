/*
 * Checks what happens to answers that arrive late: after a sign-out, or after the answer to a
 * later question. The sandbox server delays or holds back an answer while the test changes the
 * user or the order, and then the shared store is inspected.
 */
import { waitFor } from '@testing-library/react-native';
import { unpaidPurchase } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';
import { withServer } from '~/testing/server';
import { accountNow, statsNow } from '../auth/now';
import { logoutDone, logoutRequested } from '../auth/signInFamilies';
import { destinationsNow } from '../checkout/shipmentsNow';
import { getOrderGroup } from '../order/creators';
import { groupNow } from '../order/now';
import { orderService } from '../order/service';
import { membershipNow, relationsNow } from '../partner/now';
import { DROPPED } from './ask';

const { enter, sandbox, store } = withServer();
const { dispatch } = store;

test('what is read for a user who signs out meanwhile is stored for nobody', async () => {
  await enter('reseller');
  await dispatch(accountNow());
  // The delay keeps the reads below open until the sign-out is done.
  await sandbox.answer('*', { method: 'GET', after: true, delay: 100 });
  const reads: Promise<unknown>[] = [
    dispatch(accountNow()),
    dispatch(statsNow()),
    dispatch(membershipNow()),
    dispatch(relationsNow()),
    dispatch(destinationsNow()),
  ];
  dispatch(logoutRequested());
  dispatch(logoutDone());
  // Taken after the sign-out and compared by identity below, so a late answer may not change the
  // state at all.
  const left = store.getState();
  const ends = await Promise.allSettled(reads);
  expect(ends.map(({ status }) => status)).toEqual(reads.map(() => 'rejected'));
  expect(store.getState()).toBe(left);
});

describe('a late answer does not replace that to a later question', () => {
  const shown = () => store.getState().order.currentOrderGroup.status;
  const load = (id: number) => dispatch(getOrderGroup(id));
  const look = (id: number) => dispatch(groupNow(id));

  test.each([
    ['of a page after a look', load, look],
    ['of a look after a page', look, load],
    ['of a look after another one', look, look],
  ])('%s', async (_, early, later) => {
    await enter('unpaid');
    const { id } = await unpaidPurchase();
    await load(id);
    await sandbox.forgetRequests();
    await sandbox.answerOnce('/orders/*/group', { after: true, delay: HELD });
    // Not awaited, because its answer is held back until `sendLate`.
    const answer = early(id);
    // The first request must have reached the server before the order is cancelled; otherwise it
    // wouldn't be the earlier question.
    await waitFor(async () => expect(await sandbox.requests('/group')).toHaveLength(1));
    // Calls the service directly, so the store learns of the cancellation only through `later`.
    await orderService.cancelOrderGroup(id);
    await later(id);
    expect(shown()).toBe('STATUS_CANCELLED_BY_BUYER');
    await sandbox.sendLate();
    const own = await answer;
    expect(shown()).toBe('STATUS_CANCELLED_BY_BUYER');
    // `readNow` returns the record that it asked for again, not the outdated one.
    if (early === look) expect(own).toMatchObject({ id, status: 'STATUS_CANCELLED_BY_BUYER' });
  });

  test('and after a sign-out nothing more is asked', async () => {
    await enter('unpaid');
    const { id } = await unpaidPurchase();
    await sandbox.forgetRequests();
    await sandbox.answerOnce('/orders/*/group', { after: true, delay: HELD });
    const answer = load(id);
    await waitFor(async () => expect(await sandbox.requests('/group')).toHaveLength(1));
    // This second answer makes the held one outdated, which would normally lead to another
    // request.
    await load(id);
    dispatch(logoutRequested());
    dispatch(logoutDone());
    await sandbox.sendLate();
    expect(await answer).toBe(DROPPED);
    // The held request and the second one. A third would mean that `upToDate` had asked again
    // after the sign-out.
    expect(await sandbox.requests('/group')).toHaveLength(2);
  });
});
