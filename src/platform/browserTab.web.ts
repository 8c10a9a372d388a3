import type { BrowserTab, TabEnd } from './browserTab.types';
import { receive, recordForTests } from './recorded.web';

let tab: Window | null | undefined;

/** A history step that is still under way would cancel a change of page: wait this long for it, in milliseconds. */
const HISTORY_SETTLES = 200;

/** To lead back to the app, the page in the tab posts a link to the window that opened it. */
export const openBrowserTab: BrowserTab['openBrowserTab'] = (address) => {
  recordForTests('browserTab', address);
  const opened = (tab = globalThis.open?.(address, '_blank'));
  // Browsers block a new tab unless the user has just pressed something. Then the page replaces the app in this
  // tab, and the link that leads back starts the app again.
  if (!opened) setTimeout(() => globalThis.location?.assign(address), HISTORY_SETTLES);
  return new Promise<TabEnd>((resolve) => {
    if (!opened) return;
    const end = (how: TabEnd) => {
      clearInterval(watch);
      removeEventListener('message', hear);
      resolve(how);
    };
    const hear = ({ source, data }: MessageEvent) => {
      if (source !== opened || typeof data !== 'string') return;
      end('returned');
      receive('link', data);
    };
    addEventListener('message', hear);
    // The tab's last message can arrive after the tab was closed, so wait for one more interval.
    let wasClosed = false;
    const watch = setInterval(() => {
      if (wasClosed) end(tab === opened ? 'left' : 'returned');
      wasClosed = opened.closed;
    }, 300);
  });
};

export const closeBrowserTab: BrowserTab['closeBrowserTab'] = () => {
  tab?.close();
  tab = undefined;
};
