import { WebView } from 'react-native-webview';

const forget = `<!doctype html><script>
  localStorage.clear();
  Promise.resolve(indexedDB.databases?.() ?? [])
    .then((all) => all.forEach(({ name }) => indexedDB.deleteDatabase(name)))
    .finally(() => ReactNativeWebView.postMessage('done'));
</script>`;

interface ForgetSiteProps {
  /** The address of any page of the site. */
  address: string;
  onDone: () => void;
}

/**
 * Removes what the pages of a web site have stored on an Android phone. There the option `incognito` of a web view drops
 * only cookies, so the help desk's chat would show the next member what the last one has written.
 */
export const ForgetSite = ({ address, onDone }: ForgetSiteProps) => (
  <WebView source={{ html: forget, baseUrl: address }} onMessage={onDone} onError={onDone} />
);
