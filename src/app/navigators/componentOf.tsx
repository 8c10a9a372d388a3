import { lazy, Suspense, type ComponentType } from 'react';
import type { ScreenLoader, ScreenName } from '~/navigation/routes';
import { Loader } from '~/ui/layout/Loader';
import { firstScreens } from './screens';

type Loaders = Partial<Record<ScreenName, ScreenLoader>>;
type Page = ComponentType<object>;

let later: Loaders | undefined;
export async function loadLaterScreens(): Promise<Loaders> {
  later ??= (await import('./laterScreens')).laterScreens;
  return later;
}

const loaderOf = (name: ScreenName) => (firstScreens as Loaders)[name] ?? later?.[name];

/** A page that shows a spinner until the file with the later screens has loaded. */
function arriving(name: ScreenName): Page {
  const Arriving = lazy(async () => {
    const screens = await loadLaterScreens().catch(() => undefined);
    // Without network the file can't be loaded: show the offline page, and try again the next time.
    if (!screens) pages.delete(name);
    return (screens?.[name] ?? firstScreens.Offline)() as { default: Page };
  });
  return function Arrival(props) {
    return (
      <Suspense fallback={<Loader />}>
        <Arriving {...props} />
      </Suspense>
    );
  };
}

const pages = new Map<ScreenName, Page>();

/**
 * Loads a screen's code when the screen is first opened. Always returns the same component for a name, because
 * React would mount the page again for another one.
 */
export function componentOf(name: ScreenName): Page {
  const page = pages.get(name) ?? (loaderOf(name)?.().default as Page | undefined) ?? arriving(name);
  pages.set(name, page);
  return page;
}
