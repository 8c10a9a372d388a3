import type { BrowserTab, TabEnd } from './browserTab.types';
import { receive, record } from './recorded.web';

let tab: Window | null | undefined;

/** A step in the history that is still under way would keep the page here. */
const HISTORY_SETTLES = 200;

/** A page that leads back to the app hands its link to the window that opened it. */
export const openBrowserTab: BrowserTab['openBrowserTab'] = (address) => {
  record('browserTab', address);
  const opened = (tab = globalThis.open?.(address, '_blank'));
  // Browsers open a tab only just after a press. Else the page takes the app's place, and its link starts the app anew.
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
    // Its last message may still be on the way when it is gone.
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
