import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageHandle {
  /** The page gets the text as a `message` event of its window. */
  send(text: string): void;
  /** Goes back to the previous page; `onMove` tells whether there is one. */
  goBack(): void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** An address, or the HTML of a page, which is then treated as if it came from `baseUrl`. */
  source: { uri: string } | { html: string; baseUrl: string };
  /**
   * JavaScript that runs in each page when it has loaded. In a browser it runs only in a page given as `html`,
   * because a browser lets no script into pages of other sites.
   */
  script?: string;
  /** Only in a browser: a text that the loaded page gets as a `message` event, because `script` can't run in it. */
  insteadOfScript?: string;
  /** Called with what the page sends through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  /**
   * Called for each link that the user follows. If it returns false, the view doesn't open the link, and the
   * caller can open it elsewhere.
   */
  mayOpen?: (address: string) => boolean;
  /** Called when the view shows another page. */
  onMove?: (address: string, canGoBack: boolean) => void;
  onLoad?: () => void;
  /**
   * Called when the page can't be loaded. The view stays empty, so the caller has to tell the user. To retry,
   * mount a new `WebPage`.
   */
  onFail: () => void;
  /** Added to the end of the user agent. */
  agent?: string;
  /** Without a scroll bar, and on iPhones without the bar above the keyboard. */
  plain?: boolean;
  style?: StyleProp<ViewStyle>;
}
