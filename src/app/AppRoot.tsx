/*
 * Renders the store's provider, the status bar and the outer view at once, and fills the view when
 * `loadMain` has resolved. Links are heard from the first mount, long before there are pages;
 * those that arrive early are kept in a queue until the pages follow them. At the kit's address
 * the main part isn't loaded at all.
 */
import { lazy, Suspense, useEffect, useState, type ComponentType } from 'react';
import { StatusBar, View } from 'react-native';
import { Provider } from 'react-redux';
import { AppConfig } from '../base/config';
import { onIOS } from '../platform/device';
import { firstMoment } from '../platform/firstMoment';
import { useKeyboardFocus } from '../platform/focus';
import { useFonts } from '../platform/fonts';
import { pagePath } from '../platform/page';
import { ThemeColors } from '../ui/theme';
import { listen } from './incomingLinks';
import { loadMain } from './loadMain';
import store from './store';

const KitPage = lazy(() => import('./kitPage'));
const isKit = () => AppConfig.SANDBOX && pagePath() === '/_kit';

export function AppRoot() {
  useFonts();
  useKeyboardFocus(ThemeColors.darkGrey);
  useEffect(listen, []);
  const [Main, setMain] = useState<ComponentType>();
  useEffect(() => {
    // React would call a bare function given to `setMain` as an updater, so the component is
    // wrapped in one that returns it.
    if (!isKit()) void loadMain().then((loaded) => setMain(() => loaded));
  }, []);

  return (
    <Provider store={store}>
      {!onIOS && <StatusBar backgroundColor="#000" barStyle="light-content" />}
      <View {...firstMoment.frame} style={{ flex: 1 }}>
        {isKit() ? (
          <Suspense>
            <KitPage />
          </Suspense>
        ) : (
          Main && <Main />
        )}
      </View>
    </Provider>
  );
}
