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

/** For who is faster than the file with the other screens. */
function arriving(name: ScreenName): Page {
  const Arriving = lazy(async () => {
    const screens = await loadLaterScreens().catch(() => undefined);
    // Without network it didn't come. The next visit asks for it again.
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

/** A screen's code runs when it is first opened. The answer is always the same: another one would draw it anew. */
export function componentOf(name: ScreenName): Page {
  const page = pages.get(name) ?? (loaderOf(name)?.().default as Page | undefined) ?? arriving(name);
  pages.set(name, page);
  return page;
}
