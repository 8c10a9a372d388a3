import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageHandle {
  /** The page gets the text as a `message` event of its window. */
  send(text: string): void;
  /** To the page before; `onMove` tells whether there is one. */
  goBack(): void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** An address, or a page that the app writes itself, which stands as if it came from `baseUrl`. */
  source: { uri: string } | { html: string; baseUrl: string };
  /** Runs in the page whenever one has loaded. A browser lets no script into foreign pages: they need their own. */
  script?: string;
  /** What such a page is told in place of the script, once it has loaded. */
  insteadOfScript?: string;
  /** What the page says through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  /** Asked for each link of the page. Those it answers false for are left to the caller. */
  mayOpen?: (address: string) => boolean;
  /** The page has moved on or back. */
  onMove?: (address: string, canGoBack: boolean) => void;
  onLoad?: () => void;
  /** Nothing came, and nothing is shown: the caller tells the user. To try again, draw it anew. */
  onFail: () => void;
  /** Stands at the end of the browser's name that the page is told. */
  agent?: string;
  /** Without a scroll bar, and on iPhones without the bar above the keyboard. */
  plain?: boolean;
  /** Nothing of the page stays on the phone. */
  keepNothing?: boolean;
  style?: StyleProp<ViewStyle>;
}
