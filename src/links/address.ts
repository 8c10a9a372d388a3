import { decoded } from '../base/address';
import { AppConfig } from '../base/config';
import { removeUtmParams } from '../base/urls';

/** No server takes a longer address. */
const LONGEST = 8192;

const appScheme = /^(?:duziza|zofapp):\/\//;
/** Where the payment gateway sends the buyer back to, and the page of the site that stands for it. */
const gatewayReturn = /^zizore:\/\/vivarave\/rizazav-er/;
const paymentPage = 'duziza://checkout/credito-mp';

/** Of the web site. Whoever types its address may write it in capitals. */
export const isOfSite = (link: string): boolean =>
  link.slice(0, AppConfig.baseURL.length).toLowerCase() === AppConfig.baseURL.toLowerCase();

/** The path of the web site that a link stands for, with its query. */
export function pathOf(link: string): string {
  if (link.length > LONGEST) return '/';
  const clean = removeUtmParams(link).replace(gatewayReturn, paymentPage);
  let path = clean;
  if (appScheme.test(clean)) {
    // Only a payment's result comes by such a link.
    const whole = clean.startsWith(paymentPage) ? clean : clean.replace(/\?[^]*/, '');
    path = whole.replace(appScheme, '');
  } else if (isOfSite(clean)) {
    path = clean.slice(AppConfig.baseURL.length);
  }
  return path.startsWith('/') ? path : `/${path}`;
}

export type LinkQuery = Record<string, string | string[]>;

/** The values after the first "?". A list is a name that comes again; "a[]" is the name "a". */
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
