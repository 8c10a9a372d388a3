import { decoded } from '../base/address';
import { AppConfig } from '../base/config';
import { removeUtmParams } from '../base/urls';

/** No server takes a longer address. */
const LONGEST = 8192;

const appScheme = /^(?:duziza|zofapp):\/\//;
/** The link by which the payment gateway leads back to the app. It counts as a link to `paymentPage`. */
const gatewayReturn = /^zizore:\/\/vivarave\/rizazav-er/;
const paymentPage = 'duziza://checkout/credito-mp';

/** Whether a link leads to our web site. Ignores capital letters, because the user may have typed the address. */
export const isOfSite = (link: string): boolean =>
  link.slice(0, AppConfig.baseURL.length).toLowerCase() === AppConfig.baseURL.toLowerCase();

/** The path of the web site that a link leads to, with its query. */
export function pathOf(link: string): string {
  if (link.length > LONGEST) return '/';
  const clean = removeUtmParams(link).replace(gatewayReturn, paymentPage);
  let path = clean;
  if (appScheme.test(clean)) {
    // In links of the app's own scheme the query is ignored, except in the link with the result of a payment.
    const whole = clean.startsWith(paymentPage) ? clean : clean.replace(/\?[^]*/, '');
    path = whole.replace(appScheme, '');
  } else if (isOfSite(clean)) {
    path = clean.slice(AppConfig.baseURL.length);
  }
  return path.startsWith('/') ? path : `/${path}`;
}

export type LinkQuery = Record<string, string | string[]>;

/** The values of the query. A name that occurs several times has a list of values; "a[]" counts as "a". */
export function queryOf(path: string): LinkQuery {
  const values = new Map<string, string | string[]>();
  const start = path.indexOf('?');
  for (const pair of start < 0 ? [] : path.slice(start + 1).split('&')) {
    const [name = '', value] = pair.split('=').map(decoded);
    if (value === undefined) continue;
    const key = name.replace(/\[\d*\]$/, '');
    const before = values.get(key);
    values.set(key, before === undefined ? value : [before, value].flat());
  }
  return Object.fromEntries(values);
}
