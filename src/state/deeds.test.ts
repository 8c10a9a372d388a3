import { checkoutService } from './checkout/service';
import { addShippingAddress, deleteShippingAddress, saveShippingStore } from './checkout/shippingCreators';
import { cancelOrder } from './order/listCreators';
import { orderService } from './order/service';
import { shippingGeoService } from './shipping/service';
import { addProductCart, cleanShoppingCart, deleteProductCart } from './users/cartCreators';
import { addAlert, getAlerts } from './alerts/saveAlert';
import { getThread, replyTo } from './comments/creators';
import { commentService } from './comments/service';
import { addBuyerComment } from './product/creators';
import { productService } from './product/service';
import { addTicket, addTicketComment, closeTicket } from './tickets/creators';
import { userService } from './users/service';
import { isFailure, isUnsure, type Asked, type Outcome } from './core/ask';
import { publish } from './sell/creators';
import { fillDraft } from '~/testing/draft';
import { bodyOf } from '~/testing/answers';
import { withServer } from '~/testing/server';

const { enter, sandbox, store } = withServer();
const { dispatch } = store;
// Tickets that failed are written there.
jest.spyOn(console, 'warn').mockImplementation();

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

// The tests' stand-in for the network can't read a photo; this is Node's own.
declare const originalfetch: typeof fetch;
beforeAll(() => {
  globalThis.fetch = originalfetch;
});

const saleToShip = async () =>
  (await bodyOf(orderService.getSellerOrders('status[]=STATUS_ACCREDITED', 0, 1, 'ASC')))[0]!.id;

const openTicket = async () => {
  const { requests } = await bodyOf(userService.getTickets(store.getState().auth.user!));
  return requests.find(({ status }) => status === 'open')!;
};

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

  // selling
  'a product is published': {
    as: 'seller',
    call: { method: 'POST', path: '/products' },
    prepare: async () => {
      await fillDraft(store);
      return () => dispatch(publish());
    },
    // Once it is there the draft is empty.
    repeats: true,
  },

  // Where a purchase goes, and what is in it.
  'a home is saved': {
    as: 'newcomer',
    call: { method: 'POST', path: '*/shippings/addresses' },
    prepare: async () => {
      const [province] = await bodyOf(shippingGeoService.getStates());
      const [region] = await bodyOf(shippingGeoService.getRegions(province!.id));
      const address = { street: 'Honduras', number: '4762', postalCode: '1414', region: region!.id };
      const user = { alias: 'Casa', firstName: 'Ana', lastName: 'Paz' };
      return () => dispatch(addShippingAddress({ address, user }));
    },
  },
  'a branch is saved': {
    as: 'newcomer',
    call: { method: 'POST', path: '*/shippings/stores' },
    prepare: async () => {
      const offices = await bodyOf(checkoutService.getPickup());
      const { id: store } = offices.find((office) => office.can_receive)!;
      return () => dispatch(saveShippingStore({ store, firstName: 'Ana', lastName: 'Paz', personId: '1' }));
    },
  },
  'a home is deleted': {
    as: 'buyer',
    call: { method: 'DELETE', path: '*/shippings/*' },
    prepare: async () => {
      const [home] = await bodyOf(checkoutService.getShippingMethods());
      return () => dispatch(deleteShippingAddress(home!.id));
    },
  },
  'something goes into the cart': {
    as: 'newcomer',
    call: { method: 'POST', path: '*/carts' },
    prepare: async () => {
      const [product] = (await bodyOf(userService.getProductsOfUser('?pageSize=1'))).items;
      return () => dispatch(addProductCart(product!.id));
    },
  },
  'something leaves the cart': {
    as: 'buyer',
    call: { method: 'DELETE', path: '*/cart' },
    prepare: async () => {
      const [product] = await bodyOf(userService.getUserCart());
      return () => dispatch(deleteProductCart(product!.id));
    },
  },
  'a closet leaves the cart': {
    as: 'buyer',
    call: { method: 'PUT', path: '*/cart/all' },
    prepare: async () => {
      const [product] = await bodyOf(userService.getUserCart());
      return () => dispatch(cleanShoppingCart({ toFavorites: false, seller: product!.user.id }));
    },
  },

  // Messages and help.
  'a seller answers a question': {
    as: 'seller',
    call: { method: 'POST', path: '/comments/*/comments' },
    prepare: async () => {
      const { comments } = await bodyOf(commentService.getSellerMessages(store.getState().auth.user!));
      const { id } = comments.find(({ product }) => product.status === 'STATUS_LIVE')!;
      const thread = (await getThread(id)).body!;
      return () => dispatch(replyTo(thread, 'Sí, ¡está! 😀'));
    },
    repeats: true,
  },
  'a question about a product': {
    as: 'buyer',
    call: { method: 'POST', path: '/products/*/comments' },
    prepare: async () => {
      const { items } = await bodyOf(productService.getProducts('?pageSize=1'));
      return () => dispatch(addBuyerComment(items[0]!.id, { comment: '¿Sigue a la venta?' }));
    },
    repeats: true,
  },
  'a new ticket': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets' },
    prepare: async () => () =>
      dispatch(addTicket('Pago & envío', 'Hola\n<3 ¿están?', 'No Aplica', 'otro', [])),
  },
  'a reply to the help desk': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets/comments' },
    prepare: async () => {
      const { id, requester_id } = await openTicket();
      return () => dispatch(addTicketComment('Sigue igual:\n1 < 2 & 3', id, [], requester_id));
    },
    repeats: true,
  },
  'a ticket is closed': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets/closes' },
    prepare: async () => {
      const { id } = await openTicket();
      return () => dispatch(closeTicket(id));
    },
  },
  'an alert for new products': {
    as: 'buyer',
    call: { method: 'POST', path: '/alerts' },
    prepare: async () => {
      const none = { sub_sub_category: [], size: [], condition: [], promo: [], shipping: [], role: [] };
      const filters = {
        ...none,
        category: '',
        brand: [],
        followings: 0,
        tags: [],
        color: [],
        minPrice: '77',
      };
      const alert = { user: store.getState().auth.user!, alias: 'Del día', frequency: 24 as const, filters };
      const others = (await getAlerts(alert.user)).body!;
      return () => addAlert(alert, others);
    },
    repeats: true,
  },
};

describe.each(Object.entries(deeds))('%s', (_, { as, call, prepare, repeats }) => {
  const force = (rule: object) => sandbox.control('POST', '/rules', rule);
  const timesSent = async () => {
    const received = (await sandbox.control('GET', '/requests')) as { method: string; path: string }[];
    const path = new RegExp(`${call.path.replaceAll('*', '[^/]+')}(\\?|$)`);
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
