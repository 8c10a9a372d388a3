import type { BrowserTab } from './browserTab.types';
import { record } from './recorded.web';

export const openBrowserTab: BrowserTab['openBrowserTab'] = async (address) => {
  record('browserTab', address);
  globalThis.open?.(address, '_blank', 'noopener');
};

export const closeBrowserTab: BrowserTab['closeBrowserTab'] = () => undefined;
