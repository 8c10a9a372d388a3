import { lazy, Suspense } from 'react';
import { AppConfig } from '../base/config';
import { pagePath } from '../platform/page';

const KitPage = lazy(() => import('../ui/kitPage'));

export function App() {
  if (AppConfig.SANDBOX && pagePath() === '/_kit') {
    return (
      <Suspense>
        <KitPage />
      </Suspense>
    );
  }
  return null;
}
