import { AppConfig } from './config';

/** What follows a second "?" is dropped; the first stays even when no parameter is left. */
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

/** An address without what tells the campaign it came from. */
export const removeUtmParams = (url: string): string => campaignParams.reduce(removeParamFromUrl, url);

const shared = { product: 'producto', closet: 'zudevovo' };

/** The page of the web site that shows a product or a closet; where the app is installed it opens there. */
export const generateShareLink = (id: number, kind: keyof typeof shared = 'product'): string =>
  `${AppConfig.baseURL}${shared[kind]}/id/${id}`;
