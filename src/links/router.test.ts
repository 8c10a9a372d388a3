import type { Action } from '@reduxjs/toolkit';
import { BUY_CLOSETS_PARAMS, BUY_PRODUCTS_PARAMS } from '../base/listings';
import type { CategoryNode } from '../base/records/catalogue';
import { currentRoute, navigate } from '../navigation/navigation';
import { closeBrowserTab } from '../platform/browserTab';
import { register, setLogin, verifyPin } from '../state/auth/signInFamilies';
import { retrieveCategories } from '../state/category/families';
import { configureStore } from '../state/store';
import { newPage } from './params';
import { createLinkRouter } from './router';
import { rule } from './rule';
import { sitePaths } from './sitePaths';

jest.mock('../navigation/navigation', () => {
  const navigate = jest.fn();
  return { navigate, backTo: navigate, openOver: navigate, isOverTabs: () => false, currentRoute: jest.fn() };
});
jest.mock('../navigation/freshKey', () => ({ freshKey: () => 7 }));
jest.mock('../platform/browserTab', () => ({ closeBrowserTab: jest.fn() }));

const SITE = 'https://zof.test/';
const struct = [
  {
    id: 'women',
    name: 'Mujer',
    sub_categories: [
      { id: 'clothes', name: 'Alta Costura', sub_sub_categories: [{ id: 'dresses', name: 'Vestidos' }] },
    ],
  },
] as CategoryNode[];

beforeEach(() => {
  process.env.EXPO_PUBLIC_BASE_URL = SITE;
  jest.mocked(navigate).mockClear();
});
afterAll(() => delete process.env.EXPO_PUBLIC_BASE_URL);

/** The guests' page, which doesn't open for a member. */
const isEntry = (link: string) => /(login|signup)$/.test(link);
/** Opens a link and returns the call of `navigate` that it led to. */
function follow(link: string, { member = !isEntry(link), tree = true } = {}) {
  const store = configureStore();
  if (member) store.dispatch(setLogin({ isLoggedIn: true }));
  if (tree) store.dispatch(retrieveCategories.done({ struct }));
  createLinkRouter(store).navigate(link);
  expect(navigate).toHaveBeenCalledTimes(1);
  return jest.mocked(navigate).mock.lastCall;
}
const listing = (more = {}) => ({ screen: 'BuyProducts', params: { ...BUY_PRODUCTS_PARAMS, ...more } });
const product = (productId: number) => ({ productId, shouldRefresh: true, key: 7 });
const closets = (more = {}) => ({ screen: 'BuyClosets', params: { ...BUY_CLOSETS_PARAMS, ...more } });
const inside = (screen: string, params: object): [string, object] => [screen, { screen, params }];
const polling = 'CheckoutPaymentMethodAccountCreditMPPolling';
const paid = { paymentStatus: 'approved', order: '2' };

test.each<[string, string, object?]>([
  // However a link is written
  ['zofapp://producto/id/123?utm_source=mail', 'ProductDetailScreen', product(123)],
  ['duziza://producto/id/123', 'ProductDetailScreen', product(123)],
  [`${SITE}producto/id/123/`, 'ProductDetailScreen', product(123)],
  ['/PRODUCTO/ID/9#', 'ProductDetailScreen', product(9)],
  ['HTTPS://Zof.test/producto/id/9?fbclid=x#comentarios', 'ProductDetailScreen', product(9)],
  ['producto/mujer/ropa/vestidos/9', 'ProductDetailScreen', product(9)],
  ['zofapp://productos?category=abc', 'Comprar'],
  ['/productos?utm_source=x', 'Comprar'],
  ['/productos?al_applink_data=x', 'Comprar'],

  // Listings
  ['/productos/marca/nike', 'Comprar', listing({ brand: 'nike' })],
  ['/productos/marca/12', 'Comprar', listing({ brand: 12 })],
  [
    '/productos/mujer/alta%20costura/vestidos',
    'Comprar',
    listing({ category: 'women', sub_category: 'clothes', sub_sub_category: 'dresses' }),
  ],
  ['/productos/mujer/otra/vestidos', 'Comprar', listing({ category: 'women' })],
  ['/productos/Mujer', 'Comprar', listing()],
  ['/productos/%', 'Comprar', listing()],
  ['/vestidores/vip', 'Comprar', closets({ role: 'ROLE_VIP' })],
  ['/vestidores/vip?sort=new', 'Comprar', closets({ role: 'ROLE_VIP', sort: 'new' })],
  ['/vestidores/otra?sort=new', 'Comprar', closets({ sort: 'new' })],

  // Closets
  ['/zudevovo/id/77/siguiendo', 'ClosetDetailScreen', { userId: 77, key: 7, tab: 'following' }],
  ['/zudevovo/ana/productos', 'ClosetDetailScreen', { username: 'ana', key: 7 }],
  ['/zudevovo/2024', 'ClosetDetailScreen', { username: '2024', key: 7 }],
  ['/zudevovo/a%2Fb%', 'ClosetDetailScreen', { username: 'a%2Fb%', key: 7 }],
  ['/zudevovo/id/77/sobre-mi', 'editInfo'],

  // What is bought, sold and asked
  ['zizore://vivarave/rizazav-er?paymentStatus=approved&paymentId=1&order=2', ...inside(polling, paid)],
  ['duziza://checkout/credito-mp?paymentStatus=approved&paymentId=1&order=2', ...inside(polling, paid)],
  ['/checkout/carrito', 'CheckoutDetail'],
  ['/mis-favoritos', 'Favourites'],
  ['/productos/favoritos', 'Favourites'],
  ['/mis-compras', 'MyPurchases'],
  ['/mis-compras/procesando', 'MyPurchases', { tab: 'inProcess' }],
  ['/mis-compras/ordenes/5', 'PurchaseDetail', { orderId: 5, key: 7 }],
  ['/mis-compras/ordenes/g/5', 'PurchaseGroupDetail', { orderId: 5, key: 7 }],
  ['/mis-compras/mensajes', 'MessageScreen', { userType: 'buyer', key: 7 }],
  ['/vender', 'Vender', { screen: 'ImageSelection' }],
  ['/mis-ventas', 'Sales'],
  ['/mis-ventas/ordenes/5/preparacion', 'SaleDetail', { orderId: 5, key: 7 }],
  ['/mis-ventas/mis-productos', 'MyProducts', { tab: 'waiting' }],
  ['/mis-ventas/mis-productos/otra', 'MyProducts', { tab: 'waiting' }],
  ['/mis-ventas/promociones', 'Promotions'],
  ['/mis-ventas/mensajes/3', 'MessageScreen', { userType: 'seller', key: 7 }],
  ['/mi-cuenta', 'MyAccount'],
  ['/social', 'Social'],
  ['/notificaciones', 'Notificaciones'],
  ['/configuracion/', 'Settings'],
  ['/configuracion', 'Home'],
  ['/configuracion/datos-personales', 'profileInfo'],
  ['/configuracion/mis-alertas', 'Alerts'],
  ['/configuracion/medios-de-envio', 'ShippingMethods'],
  ['/configuracion/medios-de-cobro', 'PaymentMethods'],
  ['/ayuda/mis-consultas', 'MyRequests', { shouldRefresh: true }],
  ['/ayuda/mis-consultas/8', 'RequestConversation', { ticketId: 8, key: 7 }],
  ['/ayuda/nueva-consulta?subject=pago&order=', ...inside('NewRequest', { subject: 'pago', order: '' })],
  ['/ayuda/nueva-consulta?subject=pago&order=1&order=2', ...inside('NewRequest', { subject: 'pago' })],
  [
    '/ayuda/como-funciona?openChat=1',
    'HelpMainMenu',
    { screen: 'HelpMainMenu', params: { openChat: true }, key: 7 },
  ],
  ['/validar-email?pin=0123456', 'Home'],
  ['/t&c.pdf', 'TermsAndConditions'],
  ['/live', 'OnLiveScreen'],

  // The programme of resellers and suppliers
  ['/como-funciona', 'HowItWorks'],
  ['/como-funciona/como-revender', 'ResellerRequestScreen'],
  ['/como-funciona/como-revender/', 'ResellerHowTo'],
  ['/como-funciona/como-revender?role=reseller&x=1', 'ResellerReceiverRequestScreen'],
  ['/zof-pro/ser-revendedor', 'ResellerReceiverRequestFormScreen'],
  ['/zof-pro/solicitar-revendedor', 'ResellerRequestFormScreen'],
  ['/zof-pro/mi-panel', ...inside('ZarEduExternalRouterScreen', { backToHome: true })],
])('%s leads a member to %s', (link, ...to) => {
  expect(follow(link)).toEqual(to.length > 1 ? to : [...to, undefined]);
});

test.each([
  ['/productos?category=abc', listing({ category: 'abc' })],
  [`${SITE}productos?&brand[]=3&size=a&size=b`, listing({ brand: '3', size: ['a', 'b'] })],
  ['/productos?query=H%26M+sol&sort', listing({ query: 'H&M+sol' })],
  ['/productos?category=abc&stack=Help&uri=https://otro.test/login', listing({ category: 'abc' })],
  ['/productos?query=sol%', listing({ query: 'sol%' })],
  ['/vestidores?promo%5B0%5D=FREE_SHIPPING', closets({ promo: 'FREE_SHIPPING' })],
  ['/vestidores', closets()],
])('%s hands its values to the listing', (link, params) => {
  expect(follow(link)).toEqual(['Comprar', params]);
});

test.each<[string, ...unknown[]]>([
  ['/signup', 'Auth', { screen: 'LoginOrRegister' }],
  ['/mis-ventas', 'Auth', { screen: 'LoginOrRegister' }],
  ['/zudevovo/ana/sobre-mi', 'Auth', { screen: 'LoginOrRegister' }],
  ['/product/9', 'ProductDetailScreen', product(9)],
  ['/productos/mujer/ropa', 'Comprar', listing()],
])('%s leads a guest who has just installed the app to %s', (link, ...to) => {
  expect(follow(link, { member: false, tree: false })).toEqual(to);
});

test.each([
  '',
  '/',
  '%',
  '..',
  '/producto/id/..',
  '/zudevovo/%2E%2E',
  '/Productos?x=1',
  'javascript:alert(1)//producto/id/9',
  'otra://producto/id/9',
  'https://otro.test/producto/id/9',
  'https://zof.test.otro.test/producto/id/9',
  '//otro.test/producto/id/9',
])('"%s" leads nowhere but home', (link) => {
  expect(follow(link)).toEqual(['Home']);
});

test('every path of the web site that phones open in the app has a page there', () => {
  // These paths lead to their pages only with a query.
  const asking = ['/checkout/credito-mp', '/validar-email'];
  const lost = sitePaths.filter((path) => {
    jest.mocked(navigate).mockClear();
    return follow(SITE + path.slice(1).replace(/\*/g, 'x'))?.[0] === 'Home';
  });
  expect(lost).toEqual(['/home', ...asking]);
});

test('a rule without a param that its screen needs doesn’t compile', () => {
  const rows = [
    rule('/ventas/<orderId>', 'SaleDetail'),
    // @ts-expect-error -- a sale needs its order
    rule('/ventas', 'SaleDetail'),
    // @ts-expect-error -- which has another name
    rule('/ventas/<order>', 'SaleDetail', newPage),
    // @ts-expect-error -- as has the seller of a closet
    rule('/de/<id>', 'ClosetDetailScreen', newPage),
  ];
  expect(rows.map(({ names }) => names.join())).toEqual(['orderId', '', 'order', 'id']);
});

test('the page of the payment gateway closes when it leads back', () => {
  follow('zizore://vivarave/rizazav-er?paymentStatus=approved');
  expect(closeBrowserTab).toHaveBeenCalled();
});

test('a link that is too long for any server leads home', () => {
  expect(follow(`/zudevovo/${'a'.repeat(1e6)}`)).toEqual(['Home']);
});

const registered = register.done({
  token: 't',
  user: 1,
  username: 'ana',
  firstname: 'Ana',
  surname: 'Paz',
  roles: [],
  email: 'ana@zof.test',
});
const waiting = { email: 'ana@zof.test', userName: 'ana', validatingMail: true, params: { pin: '012345' } };
test.each<[string, Action[], string | undefined, unknown[] | undefined]>([
  ['unfinished', [registered], 'Home', ['Auth', { screen: 'Validate', params: waiting }]],
  ['at that page', [registered], 'Validate', ['Validate', { params: { pin: '012345' } }]],
  [
    'past that step',
    [registered, verifyPin.done({ payload: 'ana@zof.test', paramKey: 'email' })],
    'PhoneRegister',
    undefined,
  ],
  ['complete', [registered, setLogin({ isLoggedIn: true })], 'Home', undefined],
  ['not there', [], 'Home', undefined],
])('the PIN in a mail reaches its page while the registration is %s', (_, actions, page, to) => {
  jest.mocked(currentRoute).mockReturnValue(page ? { key: page, name: page } : undefined);
  const store = configureStore();
  actions.forEach((action) => store.dispatch(action));
  createLinkRouter(store).navigate('/validar-email?pin=012345#');
  expect(jest.mocked(navigate).mock.lastCall).toEqual(to);
});
