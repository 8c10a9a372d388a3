import type { CheckoutRoutes } from '~/navigation/checkout';

type Typed = CheckoutRoutes['AddCardWebView']['data'];

/** What the next page may know of the card: neither its number nor its code. */
export function withoutSecrets(data: Typed): CheckoutRoutes['InstallmentsScreen']['userData'] {
  if (!('card' in data)) return { issuer: data.issuer };
  const { code, ...card } = data.card;
  return { card };
}

/** What the gateway's script takes. */
export function tokenFields(data: Typed): Record<string, string> {
  if ('card' in data) return { cardId: data.card.id, securityCode: data.card.code };
  const [month = '', year = ''] = data.exp.split('/');
  return {
    cardExpirationMonth: month,
    cardExpirationYear: year,
    securityCode: data.code,
    cardNumber: data.number,
    cardholderName: data.name,
    identificationType: 'DNI',
    identificationNumber: data.dni,
  };
}

/**
 * Runs in the page that has the gateway's script, at this address and no other: a phone runs it in every page that the
 * first one leads on to. The token is asked for whenever the gateway has another name for the device, and once more
 * after a while in any case.
 */
export const tokenScript = (fields: Record<string, string>, address: string) => `(function () {
  function pageOf(address) {
    var url = new URL(address);
    return url.origin + url.pathname.replace(/\\/+$/, '');
  }
  if (pageOf(location.href) !== pageOf(${JSON.stringify(address)})) return;
  var device = document.getElementById('deviceId');
  function post(answer) {
    window.ReactNativeWebView.postMessage(JSON.stringify(answer));
  }
  function ask() {
    new Promise(function (done) {
      done(Mercadopago().createCardToken(${JSON.stringify(fields)}));
    }).then(
      function (token) {
        post({ token: token, deviceId: (device && device.getAttribute('value')) || '' });
      },
      function (failure) {
        post({ error: (failure && failure.error) || {} });
      }
    );
  }
  if (device) new MutationObserver(ask).observe(device, { attributes: true, attributeFilter: ['value'] });
  setTimeout(ask, 6000);
})()`;
