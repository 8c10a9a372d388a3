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
import { open, type DeepLinkRule } from './rule';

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

  open('/productos/favoritos', 'Favourites'),
  open('/mis-favoritos', 'Favourites'),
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
  open('/zudevovo/id/*/sobre-mi', 'editInfo'),
  open('/zudevovo/<username>', 'ClosetDetailScreen', newPage),
  open('/zudevovo/<username>/productos', 'ClosetDetailScreen', newPage),
  open('/zudevovo/<username>/seguidoras', 'ClosetDetailScreen', closetTab('followers')),
  open('/zudevovo/<username>/siguiendo', 'ClosetDetailScreen', closetTab('following')),
  open('/zudevovo/<username>/favoritos', 'ClosetDetailScreen', closetTab('favourites')),
  open('/zudevovo/*/sobre-mi', 'editInfo'),

  open('/vestidores?query', 'Comprar', closets()),
  open('/vestidores/premium', 'Comprar', closets('premium')),
  open('/vestidores/vip', 'Comprar', closets('vip')),
  open('/vestidores/celebrities', 'Comprar', closets('celebrities')),
  open('/vestidores/showrooms', 'Comprar', closets('showrooms')),
  open('/vestidores/<kind>?query', 'Comprar', closets()),
  open(/^\/vestidores/, 'Comprar', closets()),

  open('/vender', 'Vender', screen('ImageSelection')),
  open('/checkout/carrito', 'CheckoutDetail'),
  open('/checkout/medios-de-envio', 'CheckoutDetail'),
  open('/checkout/medios-de-pago', 'CheckoutDetail'),
  open('/checkout/confirmar-compra', 'CheckoutDetail'),
  open('/checkout/proceso-terminado', 'CheckoutDetail'),
  open(
    '/checkout/credito-mp?query',
    'CheckoutPaymentMethodAccountCreditMPPolling',
    screenWith('CheckoutPaymentMethodAccountCreditMPPolling', fromQuery('paymentStatus', 'order')),
  ),

  open('/configuracion/', 'Settings'),
  open('/configuracion/datos-personales', 'profileInfo'),
  open('/configuracion/mis-alertas', 'Alerts'),
  open('/configuracion/medios-de-envio', 'ShippingMethods'),
  open('/configuracion/medios-de-cobro', 'PaymentMethods'),

  open('/mis-ventas', 'Sales'),
  open('/mis-ventas/pendientes', 'Sales', tab('pending')),
  open('/mis-ventas/enviando', 'Sales', tab('sending')),
  open('/mis-ventas/finalizadas', 'Sales', tab('finished')),
  open('/mis-ventas/mis-productos', 'MyProducts', tab('waiting')),
  open('/mis-ventas/promociones', 'Promotions'),
  open('/mis-ventas/mis-productos/*', 'MyProducts', tab('waiting')),
  open('/mis-ventas/ordenes/<orderId>', 'SaleDetail', newPage),
  open('/mis-ventas/ordenes/<orderId>/preparacion', 'SaleDetail', newPage),
  open('/mis-ventas/mensajes', 'MessageScreen', inbox('seller')),
  open('/mis-ventas/mensajes/*', 'MessageScreen', inbox('seller')),

  open('/mis-compras', 'MyPurchases'),
  open('/mis-compras/pendientes', 'MyPurchases', tab('pending')),
  open('/mis-compras/procesando', 'MyPurchases', tab('inProcess')),
  open('/mis-compras/finalizadas', 'MyPurchases', tab('finished')),
  open('/mis-compras/ordenes/<orderId>', 'PurchaseDetail', newPage),
  open('/mis-compras/ordenes/g/<orderId>', 'PurchaseGroupDetail', newPage),
  open('/mis-compras/mensajes', 'MessageScreen', inbox('buyer')),
  open('/mis-compras/mensajes/*', 'MessageScreen', inbox('buyer')),

  open('/social', 'Social'),
  open('/social/siguiendo', 'Social', tab('following')),
  open('/social/seguidoras', 'Social', tab('followers')),
  open('/notificaciones/*', 'Notificaciones'),
  open('/notificaciones', 'Notificaciones'),
  open('/mi-cuenta', 'MyAccount'),

  open('/como-funciona', 'HowItWorks'),
  open('/ayuda/mis-consultas', 'MyRequests', () => ({ shouldRefresh: true })),
  open('/ayuda/mis-consultas/<ticketId>', 'RequestConversation', newPage),
  open('/ayuda/nueva-consulta?query', 'NewRequest', screenWith('NewRequest', fromQuery('subject', 'order'))),
  open('/ayuda/nueva-consulta', 'NewRequest'),
  open(/^\/ayuda\/como-funciona[/#?].*openChat/, 'HelpMainMenu', openChat),
  open('/ayuda/como-funciona', 'HowItWorks'),
  { ...open(/^\/validar-email\?pin=\d{6}(?=[/#?]?$)/i, 'emailPin'), path: '/validar-email' },

  open('/zof-pro/ser-revendedor', 'ResellerReceiverRequestFormScreen'),
  open('/zof-pro/solicitar-revendedor', 'ResellerRequestFormScreen'),
  open(
    '/zof-pro/mi-panel',
    'ZarEduExternalRouterScreen',
    screenWith('ZarEduExternalRouterScreen', () => ({ backToHome: true })),
  ),
  open('/zof-pro/capacitacion', 'ZarEduExternalRouterScreen'),
  open(/^\/como-funciona\/como-revender\?role=reseller(&.*)?$/i, 'ResellerReceiverRequestScreen'),
  open(/^\/como-funciona\/como-revender(\?.*role=seller.*)?$/i, 'ResellerRequestScreen'),
  open('/como-funciona/como-revender', 'ResellerHowTo'),

  // No button of the app leads to these pages. In a sandbox build these addresses open them.
  ...(AppConfig.SANDBOX
    ? [
        open('/_pending', 'PendingEditionScreen'),
        open('/_welcome', 'Auth', screen('ProfilePhoto')),
        open('/_programme', 'PartnerLandingWebViewScreen'),
      ]
    : []),
];
