import { AppConfig } from './config';

/** Everything after a second "?" is dropped. The first "?" stays even if no parameter is left. */
export function removeParamFromUrl(url: string, name: string): string {
  const [base = '', query] = url.split('?');
  if (!query) return base;
  const kept = query.split('&').filter((pair) => pair.split('=')[0] !== name);
  return `${base}?${kept.join('&')}`;
}

const campaignParams = [
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'utm_term',
  'utm_content',
  'al_applink_data',
];

/** Removes the parameters that name the campaign from which a link came. */
export const removeUtmParams = (url: string): string => campaignParams.reduce(removeParamFromUrl, url);

const shared = { product: 'producto', closet: 'zudevovo' };

/** The web page of a product or a closet. On a phone with the app, its link opens the app. */
export const generateShareLink = (id: number, kind: keyof typeof shared = 'product'): string =>
  `${AppConfig.baseURL}${shared[kind]}/id/${id}`;
