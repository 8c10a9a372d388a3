import { lazy, Suspense } from 'react';
import { AppConfig } from '../base/config';
import { pagePath } from '../platform/page';
import { Fonts } from '../ui/Fonts';

const KitPage = lazy(() => import('../ui/kitPage'));

export function App() {
  if (AppConfig.SANDBOX && pagePath() === '/_kit') {
    return (
      <Fonts>
        <Suspense>
          <KitPage />
        </Suspense>
      </Fonts>
    );
  }
  return null;
}
