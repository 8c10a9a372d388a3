import { lazy, Suspense, useEffect, useState, type ComponentType } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { AppConfig } from '../base/config';
import { pagePath } from '../platform/page';
import { Fonts } from '../ui/Fonts';
import { start } from './start';
import store from './store';

const KitPage = lazy(() => import('../ui/kitPage'));

export function AppRoot() {
  const [Main, setMain] = useState<ComponentType>();
  useEffect(() => {
    void start().then((loaded) => setMain(() => loaded));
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
          Main && <Main />
        )}
      </Fonts>
    </Provider>
  );
}
