import { AppConfig } from '../base/config';
import {
  captured,
  categories,
  closets,
  closetTab,
  fromQuery,
  inbox,
  newPage,
  openChat,
  freshProduct,
  products,
  productSearch,
  screen,
  screenWith,
  tab,
} from './params';
import { member, open, type DeepLinkRule } from './rule';

// app.config.ts reads this table too, in plain Node.js. So this file and its imports can't use React Native.

/**
 * The screen for each path of the web site. The first rule that matches is used. "<name>" is a part of the path that is
 * passed to the screen, "*" a part that is ignored, and "?query" means that the link must have a query.
 */
export const rules: readonly DeepLinkRule[] = [
  open('/home', 'Home'),
  open('/signup', 'Auth', screen('LoginOrRegister')),
  open('/login', 'Auth', screen('LoginOrRegister')),
  open('/t&c.pdf', 'TermsAndConditions'),
  open('/live', 'OnLiveScreen'),

  member('/productos/favoritos', 'Favourites'),
  member('/mis-favoritos', 'Favourites'),
  open('/productos/marca/<brand>', 'Comprar', products(captured)),
  open('/productos/<category>/<sub_category>/<sub_sub_category>', 'Comprar', products(categories)),
  open('/productos/<category>/<sub_category>', 'Comprar', products(categories)),
  open('/productos/<category>', 'Comprar', products(categories)),
  open('/productos?query', 'Comprar', products(productSearch)),
  open('/productos', 'Comprar'),
  open('/producto/id/<productId>', 'ProductDetailScreen', freshProduct),
  open('/product/<productId>', 'ProductDetailScreen', freshProduct),
  open('/producto/*/*/*/<productId>', 'ProductDetailScreen', freshProduct),

  open('/zudevovo/id/<userId>', 'ClosetDetailScreen', newPage),
  open('/zudevovo/id/<userId>/productos', 'ClosetDetailScreen', newPage),
  open('/zudevovo/id/<userId>/seguidoras', 'ClosetDetailScreen', closetTab('followers')),
  open('/zudevovo/id/<userId>/siguiendo', 'ClosetDetailScreen', closetTab('following')),
  open('/zudevovo/id/<userId>/favoritos', 'ClosetDetailScreen', closetTab('favourites')),
  member('/zudevovo/id/*/sobre-mi', 'editInfo'),
  open('/zudevovo/<username>', 'ClosetDetailScreen', newPage),
  open('/zudevovo/<username>/productos', 'ClosetDetailScreen', newPage),
  open('/zudevovo/<username>/seguidoras', 'ClosetDetailScreen', closetTab('followers')),
  open('/zudevovo/<username>/siguiendo', 'ClosetDetailScreen', closetTab('following')),
  open('/zudevovo/<username>/favoritos', 'ClosetDetailScreen', closetTab('favourites')),
  member('/zudevovo/*/sobre-mi', 'editInfo'),

  open('/vestidores?query', 'Comprar', closets()),
  open('/vestidores/premium', 'Comprar', closets('premium')),
  open('/vestidores/vip', 'Comprar', closets('vip')),
  open('/vestidores/celebrities', 'Comprar', closets('celebrities')),
  open('/vestidores/showrooms', 'Comprar', closets('showrooms')),
  open('/vestidores/<kind>?query', 'Comprar', closets()),
  open(/^\/vestidores/, 'Comprar', closets()),

  member('/vender', 'Vender', screen('ImageSelection')),
  member('/checkout/carrito', 'CheckoutDetail'),
  member('/checkout/medios-de-envio', 'CheckoutDetail'),
  member('/checkout/medios-de-pago', 'CheckoutDetail'),
  member('/checkout/confirmar-compra', 'CheckoutDetail'),
  member('/checkout/proceso-terminado', 'CheckoutDetail'),
  member(
    '/checkout/credito-mp?query',
    'CheckoutPaymentMethodAccountCreditMPPolling',
    screenWith('CheckoutPaymentMethodAccountCreditMPPolling', fromQuery('paymentStatus', 'order')),
  ),

  member('/configuracion/', 'Settings'),
  member('/configuracion/datos-personales', 'profileInfo'),
  member('/configuracion/mis-alertas', 'Alerts'),
  member('/configuracion/medios-de-envio', 'ShippingMethods'),
  member('/configuracion/medios-de-cobro', 'PaymentMethods'),

  member('/mis-ventas', 'Sales'),
  member('/mis-ventas/pendientes', 'Sales', tab('pending')),
  member('/mis-ventas/enviando', 'Sales', tab('sending')),
  member('/mis-ventas/finalizadas', 'Sales', tab('finished')),
  member('/mis-ventas/mis-productos', 'MyProducts', tab('waiting')),
  member('/mis-ventas/promociones', 'Promotions'),
  member('/mis-ventas/mis-productos/*', 'MyProducts', tab('waiting')),
  member('/mis-ventas/ordenes/<orderId>', 'SaleDetail', newPage),
  member('/mis-ventas/ordenes/<orderId>/preparacion', 'SaleDetail', newPage),
  member('/mis-ventas/mensajes', 'MessageScreen', inbox('seller')),
  member('/mis-ventas/mensajes/*', 'MessageScreen', inbox('seller')),

  member('/mis-compras', 'MyPurchases'),
  member('/mis-compras/pendientes', 'MyPurchases', tab('pending')),
  member('/mis-compras/procesando', 'MyPurchases', tab('inProcess')),
  member('/mis-compras/finalizadas', 'MyPurchases', tab('finished')),
  member('/mis-compras/ordenes/<orderId>', 'PurchaseDetail', newPage),
  member('/mis-compras/ordenes/g/<orderId>', 'PurchaseGroupDetail', newPage),
  member('/mis-compras/mensajes', 'MessageScreen', inbox('buyer')),
  member('/mis-compras/mensajes/*', 'MessageScreen', inbox('buyer')),

  member('/social', 'Social'),
  member('/social/siguiendo', 'Social', tab('following')),
  member('/social/seguidoras', 'Social', tab('followers')),
  member('/notificaciones/*', 'Notificaciones'),
  member('/notificaciones', 'Notificaciones'),
  member('/mi-cuenta', 'MyAccount'),

  open('/como-funciona', 'HowItWorks'),
  member('/ayuda/mis-consultas', 'MyRequests', () => ({ shouldRefresh: true })),
  member('/ayuda/mis-consultas/<ticketId>', 'RequestConversation', newPage),
  member(
    '/ayuda/nueva-consulta?query',
    'NewRequest',
    screenWith('NewRequest', fromQuery('subject', 'order')),
  ),
  member('/ayuda/nueva-consulta', 'NewRequest'),
  member(/^\/ayuda\/como-funciona[/#?].*openChat/, 'HelpMainMenu', openChat),
  open('/ayuda/como-funciona', 'HowItWorks'),
  { ...open(/^\/validar-email\?pin=\d{6}(?=[/#?]?$)/i, 'emailPin'), path: '/validar-email' },

  member('/zof-pro/ser-revendedor', 'ResellerReceiverRequestFormScreen'),
  member('/zof-pro/solicitar-revendedor', 'ResellerRequestFormScreen'),
  member(
    '/zof-pro/mi-panel',
    'ZarEduExternalRouterScreen',
    screenWith('ZarEduExternalRouterScreen', () => ({ backToHome: true })),
  ),
  member('/zof-pro/capacitacion', 'ZarEduExternalRouterScreen'),
  open(/^\/como-funciona\/como-revender\?role=reseller(&.*)?$/i, 'ResellerReceiverRequestScreen'),
  open(/^\/como-funciona\/como-revender(\?.*role=seller.*)?$/i, 'ResellerRequestScreen'),
  open('/como-funciona/como-revender', 'ResellerHowTo'),

  // No button of the app leads to these pages. In a sandbox build these addresses open them.
  ...(AppConfig.SANDBOX
    ? [
        member('/_pending', 'PendingEditionScreen'),
        open('/_welcome', 'Auth', screen('ProfilePhoto')),
        open('/_programme', 'PartnerLandingWebViewScreen'),
      ]
    : []),
];
