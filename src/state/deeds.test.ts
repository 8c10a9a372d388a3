import { cancelOrder } from './order/listCreators';
import { orderService } from './order/service';
import { isFailure, isUnsure, type Asked, type Outcome } from './core/ask';
import { bodyOf } from '~/testing/answers';
import { withServer } from '~/testing/server';

const { enter, sandbox, store } = withServer();
const { dispatch } = store;

interface Deed {
  /** The account of the sandbox that does it. */
  as: string;
  /** The call that does it. */
  call: { method: string; path: string };
  /** Finds something to do it to; what it answers does it. */
  prepare: () => Promise<() => Promise<Outcome | Asked<unknown>>>;
  /** Who does the same again may mean it, as with a message. */
  repeats?: true;
}

const saleToShip = async () =>
  (await bodyOf(orderService.getSellerOrders('status[]=STATUS_ACCREDITED', 0, 1, 'ASC')))[0]!.id;

/** Whatever must not be done twice has its line here. */
const deeds: Record<string, Deed> = {
  'a seller cancels': {
    as: 'sales',
    call: { method: 'DELETE', path: '/orders/*/seller' },
    prepare: async () => {
      const id = await saleToShip();
      return () => dispatch(cancelOrder(id));
    },
  },
};

describe.each(Object.entries(deeds))('%s', (_, { as, call, prepare, repeats }) => {
  const force = (rule: object) => sandbox.control('POST', '/rules', rule);
  const timesSent = async () => {
    const received = (await sandbox.control('GET', '/requests')) as { method: string; path: string }[];
    const path = new RegExp(`${call.path.replace('*', '[^/]+')}$`);
    return received.filter((one) => one.method === call.method && path.test(one.path)).length;
  };

  test('the answer is lost: it counts as done', async () => {
    await enter(as);
    const run = await prepare();
    await force({ ...call, status: 'cut', after: true, times: 1 });
    expect(isFailure(await run())).toBe(false);
    expect(await timesSent()).toBe(1);
  });

  test('nobody can tell: the next try looks, and sends nothing', async () => {
    await enter(as);
    const run = await prepare();
    await force({ ...call, status: 502, after: true, times: 1 });
    await force({ path: '*', method: 'GET', status: 'cut' });
    expect(isUnsure(await run())).toBe(true);
    expect(isUnsure(await run())).toBe(true);
    await sandbox.control('DELETE', '/rules');
    expect(isFailure(await run())).toBe(false);
    expect(await timesSent()).toBe(1);
  });

  if (!repeats)
    test('done before the app was last opened: a refusal is no failure', async () => {
      await enter(as);
      const run = await prepare();
      await run();
      expect(isFailure(await run())).toBe(false);
    });

  test('a page of somebody else is no success: the next try does it', async () => {
    await enter(as);
    const run = await prepare();
    await force({ ...call, page: '<html>Ingresá al wifi del hotel</html>', times: 1 });
    const last = await run();
    expect([isFailure(last), isUnsure(last)]).toEqual([true, false]);
    expect(isFailure(await run())).toBe(false);
    expect(await timesSent()).toBe(2);
  });
});
