import { lazy, Suspense, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { AppConfig } from '../base/config';
import { openHome } from '../features/home/Home/loadHome';
import { pagePath } from '../platform/page';
import { Fonts } from '../ui/Fonts';
import { Main } from './Main';
import { startUp } from './startUp';
import store, { persistor } from './store';

const KitPage = lazy(() => import('../ui/kitPage'));

export function AppRoot() {
  const [restored, setRestored] = useState(false);
  useEffect(() => {
    void persistor.ready.then(() => {
      store.dispatch(openHome());
      setRestored(true);
    });
    return startUp();
  }, []);

  const isKit = AppConfig.SANDBOX && pagePath() === '/_kit';
  return (
    <Provider store={store}>
      <StatusBar backgroundColor="#000" barStyle="light-content" />
      <Fonts>
        {isKit ? (
          <Suspense>
            <KitPage />
          </Suspense>
        ) : (
          restored && <Main />
        )}
      </Fonts>
    </Provider>
  );
}
