/*
 * Holds the start view back until the persisted store reports that it is ready, so that the view
 * reads restored state. In a sandbox the address /_kit shows the kit page instead, without the
 * store's provider.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { AppConfig } from '../base/config';
import { pagePath } from '../platform/page';
import { Fonts } from '../ui/Fonts';
import { Start } from './Start';
import store, { persistor } from './store';

const KitPage = lazy(() => import('../ui/kitPage'));

export function App() {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    void persistor.ready.then(() => setReady(true));
  }, []);

  if (AppConfig.SANDBOX && pagePath() === '/_kit') {
    return (
      <Fonts>
        <Suspense>
          <KitPage />
        </Suspense>
      </Fonts>
    );
  }
  return (
    <Provider store={store}>
      <Fonts>{ready && <Start />}</Fonts>
    </Provider>
  );
}
