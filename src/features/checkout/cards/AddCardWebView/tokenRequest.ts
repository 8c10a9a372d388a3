import type { CheckoutRoutes } from '~/navigation/checkout';

type Typed = CheckoutRoutes['AddCardWebView']['data'];

/** The data for the next page, without the number and the code of the card. */
export function withoutSecrets(data: Typed): CheckoutRoutes['InstallmentsScreen']['userData'] {
  if (!('card' in data)) return { issuer: data.issuer };
  const { code, ...card } = data.card;
  return { card };
}

/** The parameter of the gateway's `createCardToken`. */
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
 * The script that requests the token. It runs in the page that has the gateway's library. A phone would also run
 * it in other pages to which that page navigates, so the script checks the address first. Until then it calls no
 * function, because another page could have its own in their place, and read the card. It requests a token each
 * time the gateway writes a new id of the device into the page, and once after six seconds in any case.
 */
export function tokenScript(fields: Record<string, string>, address: string): string {
  const { origin, pathname } = new URL(address);
  return `(function () {
  var page = ${JSON.stringify(origin + pathname)};
  var here = location.origin + location.pathname;
  if (here !== page && here !== page + '/') return;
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
}
