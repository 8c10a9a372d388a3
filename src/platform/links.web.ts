/*
 * Takes the launch link from the page's own address, which it then resets to `/`, and later links
 * from `onReceived`.
 */
import type { Links } from './links.types';
import { onReceived } from './recorded.web';

export const links: Links = {
  launchLink: async () => {
    // Without a `location` the parts add up to `/`, which counts as no link.
    const { pathname = '/', search = '', hash = '' } = globalThis.location ?? {};
    const address = pathname + search + hash;
    if (address === '/') return undefined;
    // Otherwise reloading the page would open the link again.
    history.replaceState(history.state, '', '/');
    return address;
  },
  onLink: (listener) => onReceived('link', listener),
};
