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
import { rule, type DeepLinkRule } from './rule';

// app.config.ts reads this table too, in plain Node.js. So this file and its imports can't use React Native.

/**
 * The screen for each path of the web site. The first rule that matches is used. "<name>" is a part of the path that is
 * passed to the screen, "*" a part that is ignored, and "?query" means that the link must have a query.
 */
export const rules: readonly DeepLinkRule[] = [
  rule('/home', 'Home'),
  rule('/signup', 'Auth', screen('LoginOrRegister')),
  rule('/login', 'Auth', screen('LoginOrRegister')),
  rule('/t&c.pdf', 'TermsAndConditions'),
  rule('/live', 'OnLiveScreen'),

  rule('/productos/favoritos', 'Favourites'),
  rule('/mis-favoritos', 'Favourites'),
  rule('/productos/marca/<brand>', 'Comprar', products(captured)),
  rule('/productos/<category>/<sub_category>/<sub_sub_category>', 'Comprar', products(categories)),
  rule('/productos/<category>/<sub_category>', 'Comprar', products(categories)),
  rule('/productos/<category>', 'Comprar', products(categories)),
  rule('/productos?query', 'Comprar', products(productSearch)),
  rule('/productos', 'Comprar'),
  rule('/producto/id/<productId>', 'ProductDetailScreen', freshProduct),
  rule('/product/<productId>', 'ProductDetailScreen', freshProduct),
  rule('/producto/*/*/*/<productId>', 'ProductDetailScreen', freshProduct),

  rule('/zudevovo/id/<userId>', 'ClosetDetailScreen', newPage),
  rule('/zudevovo/id/<userId>/productos', 'ClosetDetailScreen', newPage),
  rule('/zudevovo/id/<userId>/seguidoras', 'ClosetDetailScreen', closetTab('followers')),
  rule('/zudevovo/id/<userId>/siguiendo', 'ClosetDetailScreen', closetTab('following')),
  rule('/zudevovo/id/<userId>/favoritos', 'ClosetDetailScreen', closetTab('favourites')),
  rule('/zudevovo/id/*/sobre-mi', 'editInfo'),
  rule('/zudevovo/<username>', 'ClosetDetailScreen', newPage),
  rule('/zudevovo/<username>/productos', 'ClosetDetailScreen', newPage),
  rule('/zudevovo/<username>/seguidoras', 'ClosetDetailScreen', closetTab('followers')),
  rule('/zudevovo/<username>/siguiendo', 'ClosetDetailScreen', closetTab('following')),
  rule('/zudevovo/<username>/favoritos', 'ClosetDetailScreen', closetTab('favourites')),
  rule('/zudevovo/*/sobre-mi', 'editInfo'),

  rule('/vestidores?query', 'Comprar', closets()),
  rule('/vestidores/premium', 'Comprar', closets('premium')),
  rule('/vestidores/vip', 'Comprar', closets('vip')),
  rule('/vestidores/celebrities', 'Comprar', closets('celebrities')),
  rule('/vestidores/showrooms', 'Comprar', closets('showrooms')),
  rule('/vestidores/<kind>?query', 'Comprar', closets()),
  rule(/^\/vestidores/, 'Comprar', closets()),

  rule('/vender', 'Vender', screen('ImageSelection')),
  rule('/checkout/carrito', 'CheckoutDetail'),
  rule('/checkout/medios-de-envio', 'CheckoutDetail'),
  rule('/checkout/medios-de-pago', 'CheckoutDetail'),
  rule('/checkout/confirmar-compra', 'CheckoutDetail'),
  rule('/checkout/proceso-terminado', 'CheckoutDetail'),
  rule(
    '/checkout/credito-mp?query',
    'CheckoutPaymentMethodAccountCreditMPPolling',
    screenWith('CheckoutPaymentMethodAccountCreditMPPolling', fromQuery('paymentStatus', 'order')),
  ),

  rule('/configuracion/', 'Settings'),
  rule('/configuracion/datos-personales', 'profileInfo'),
  rule('/configuracion/mis-alertas', 'Alerts'),
  rule('/configuracion/medios-de-envio', 'ShippingMethods'),
  rule('/configuracion/medios-de-cobro', 'PaymentMethods'),

  rule('/mis-ventas', 'Sales'),
  rule('/mis-ventas/pendientes', 'Sales', tab('pending')),
  rule('/mis-ventas/enviando', 'Sales', tab('sending')),
  rule('/mis-ventas/finalizadas', 'Sales', tab('finished')),
  rule('/mis-ventas/mis-productos', 'MyProducts', tab('waiting')),
  rule('/mis-ventas/promociones', 'Promotions'),
  rule('/mis-ventas/mis-productos/*', 'MyProducts', tab('waiting')),
  rule('/mis-ventas/ordenes/<orderId>', 'SaleDetail', newPage),
  rule('/mis-ventas/ordenes/<orderId>/preparacion', 'SaleDetail', newPage),
  rule('/mis-ventas/mensajes', 'MessageScreen', inbox('seller')),
  rule('/mis-ventas/mensajes/*', 'MessageScreen', inbox('seller')),

  rule('/mis-compras', 'MyPurchases'),
  rule('/mis-compras/pendientes', 'MyPurchases', tab('pending')),
  rule('/mis-compras/procesando', 'MyPurchases', tab('inProcess')),
  rule('/mis-compras/finalizadas', 'MyPurchases', tab('finished')),
  rule('/mis-compras/ordenes/<orderId>', 'PurchaseDetail', newPage),
  rule('/mis-compras/ordenes/g/<orderId>', 'PurchaseGroupDetail', newPage),
  rule('/mis-compras/mensajes', 'MessageScreen', inbox('buyer')),
  rule('/mis-compras/mensajes/*', 'MessageScreen', inbox('buyer')),

  rule('/social', 'Social'),
  rule('/social/siguiendo', 'Social', tab('following')),
  rule('/social/seguidoras', 'Social', tab('followers')),
  rule('/notificaciones/*', 'Notificaciones'),
  rule('/notificaciones', 'Notificaciones'),
  rule('/mi-cuenta', 'MyAccount'),

  rule('/como-funciona', 'HowItWorks'),
  rule('/ayuda/mis-consultas', 'MyRequests', () => ({ shouldRefresh: true })),
  rule('/ayuda/mis-consultas/<ticketId>', 'RequestConversation', newPage),
  rule('/ayuda/nueva-consulta?query', 'NewRequest', screenWith('NewRequest', fromQuery('subject', 'order'))),
  rule('/ayuda/nueva-consulta', 'NewRequest'),
  rule(/^\/ayuda\/como-funciona[/#?].*openChat/, 'HelpMainMenu', openChat),
  rule('/ayuda/como-funciona', 'HowItWorks'),
  { ...rule(/^\/validar-email\?pin=\d{6}(?=[/#?]?$)/i, 'emailPin'), path: '/validar-email' },

  rule('/zof-pro/ser-revendedor', 'ResellerReceiverRequestFormScreen'),
  rule('/zof-pro/solicitar-revendedor', 'ResellerRequestFormScreen'),
  rule(
    '/zof-pro/mi-panel',
    'ZarEduExternalRouterScreen',
    screenWith('ZarEduExternalRouterScreen', () => ({ backToHome: true })),
  ),
  rule('/zof-pro/capacitacion', 'ZarEduExternalRouterScreen'),
  rule(/^\/como-funciona\/como-revender\?role=reseller(&.*)?$/i, 'ResellerReceiverRequestScreen'),
  rule(/^\/como-funciona\/como-revender(\?.*role=seller.*)?$/i, 'ResellerRequestScreen'),
  rule('/como-funciona/como-revender', 'ResellerHowTo'),

  // No button of the app leads to these pages. In a sandbox build these addresses open them.
  ...(AppConfig.SANDBOX
    ? [
        rule('/_pending', 'PendingEditionScreen'),
        rule('/_welcome', 'Auth', screen('ProfilePhoto')),
        rule('/_programme', 'PartnerLandingWebViewScreen'),
      ]
    : []),
];
