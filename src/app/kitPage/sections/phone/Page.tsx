/*
 * Shows an embedded web page and the traffic between it and the app. A button picks one of two
 * sources; the page can then send messages, which are printed at the bottom, and receive them
 * through the ref. A failure replaces the page by a retry notice, and clearing the failure mounts
 * it anew.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { AppConfig } from '~/base/config';
import { WebPage } from '~/platform/WebPage';
import type { WebPageHandle } from '~/platform/WebPage.types';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { Spacer } from '~/ui/layout/Spacer';
import { ZofText } from '~/ui/text';

/**
 * Sends its greeting through window.ReactNativeWebView, the object that the web view adds to the
 * page.
 */
const talking = `<meta name="viewport" content="width=device-width"><p id="heard">Escuchando ...</p>
<button onclick="window.ReactNativeWebView.postMessage('Hola, app')">Saludar a la app</button>`;
/**
 * Browsers expose an element with an id as a global variable, so "heard" is the paragraph with
 * that id in the page above.
 */
const listen = "addEventListener('message', ({ data }) => { heard.textContent = data })";

/**
 * Functions, so the addresses are read from AppConfig when a page is shown and not when the module
 * loads. The keys also supply the button labels.
 */
const sources = {
  ayuda: () => ({ uri: `${AppConfig.zenDeskURL}/hc/es/categories/200065930` }),
  propia: () => ({ html: talking, baseUrl: AppConfig.baseURL }),
};

export function Page() {
  // Null while no page is mounted, for example during the retry notice, hence the optional calls
  // below.
  const page = useRef<WebPageHandle>(null);
  const [shown, setShown] = useState<keyof typeof sources>();
  const [failed, setFailed] = useState(false);
  const [canGoBack, setCanGoBack] = useState(false);
  const [said, setSaid] = useState('');

  // Failure and the way back belong to the page shown before, so they are reset with the change.
  // Otherwise a new page would start behind the old retry notice.
  const show = (name: keyof typeof sources) => {
    setShown(name);
    setFailed(false);
    setCanGoBack(false);
  };
  return (
    <>
      {(Object.keys(sources) as (keyof typeof sources)[]).map((name) => (
        <View key={name}>
          <OutlineButton text={`Página ${name}`} onPress={() => show(name)} />
          <Spacer />
        </View>
      ))}
      {shown && (
        <View style={{ height: 320 }}>
          {failed ? (
            <RetryNotice onRetry={() => setFailed(false)} />
          ) : (
            <WebPage
              key={shown}
              ref={page}
              source={sources[shown]()}
              script={listen}
              onMessage={setSaid}
              mayOpen={(address) => {
                // Decides whether the page may open an address. One that contains this path is
                // kept from loading and printed instead, as a link the app would handle itself;
                // the rest load as usual.
                const leadsToApp = address.includes('/ayuda/nueva-consulta');
                if (leadsToApp) setSaid(`Para la app: ${address}`);
                return !leadsToApp;
              }}
              onMove={(_, back) => setCanGoBack(back)}
              onFail={() => setFailed(true)}
            />
          )}
        </View>
      )}
      {canGoBack && <OutlineButton text="Página anterior" onPress={() => page.current?.goBack()} />}
      {shown === 'propia' && (
        <OutlineButton text="Saludar a la página" onPress={() => page.current?.send('Hola, página')} />
      )}
      <ZofText>{said}</ZofText>
    </>
  );
}
