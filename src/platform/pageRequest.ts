import { openUrl } from './openUrl';
import { isSamePage } from './samePage';
import type { WebPageProps } from './WebPage.types';

/** What a phone tells about an address that a web page wants to open. */
interface PageRequest {
  url: string;
  /**
   * False for a frame inside the page. Only iOS asks about frames, and about the first page. Android leaves this
   * field out.
   */
  isTopFrame?: boolean;
}

/** Whether a view that started at `start` may open the address. Calls, mails and messengers open outside the app. */
export function mayLoad(
  { url, isTopFrame }: PageRequest,
  start: string,
  mayOpen?: WebPageProps['mayOpen'],
): boolean {
  // Pages fill their frames with content of their own, which has such an address.
  if (/^(about|blob|data):/i.test(url)) return true;
  if (!/^https?:/i.test(url)) {
    void openUrl(url);
    return false;
  }
  return isTopFrame === false || isSamePage(url, start) || (mayOpen?.(url) ?? true);
}
