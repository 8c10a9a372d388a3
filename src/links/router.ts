import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { decoded } from '../base/address';
import { freshKey } from '../navigation/freshKey';
import { isOverTabs, navigate, openOver } from '../navigation/navigation';
import { closeBrowserTab } from '../platform/browserTab';
import { isSignedIn } from '../state/auth/selectors';
import type { AppState } from '../state/store';
import { isOfSite, pathOf, queryOf } from './address';
import { enterEmailPin } from './emailPin';
import { rules } from './rules';

/** What a path says, with the rule that it follows. */
function follow(path: string) {
  for (const rule of rules) {
    const match = rule.regexp.exec(path);
    if (!match) continue;
    const parts = rule.names.map((name, i) => [name, decoded(match[i + 1] ?? '')] as const);
    // No screen can ask the server for such a name.
    if (parts.some(([, text]) => text === '.' || text === '..')) return undefined;
    return { rule, parts: Object.fromEntries(parts), query: queryOf(match[0]) };
  }
  return undefined;
}

/** Leads a link, from inside or outside, to its screen; whatever it holds, the app goes on. */
export const createLinkRouter = ({ getState }: { getState: () => AppState }) => ({
  navigate(link: string): void {
    const path = pathOf(link);
    // Phones hand over every link to a page of the site that the app has, also with what other apps add to it.
    const found = follow(path) ?? (isOfSite(link) ? follow(path.replace(/[?#][^]*/, '')) : undefined);
    if (!found) return openOver('Home');
    const { rule, ...said } = found;
    const all = { ...said, categories: getState().category.categoryStruct };
    if (rule.route === 'emailPin') return enterEmailPin(all, getState().auth);
    // The payment page may still lie over the app.
    closeBrowserTab();
    const params = rule.getParams?.(all);
    if (rule.authenticationRequired && !isSignedIn(getState())) {
      return navigate('Auth', { screen: 'LoginOrRegister' });
    }
    // Whoever is in the middle of something finds it again below the products.
    const { screen, params: listing } = { ...params };
    if (screen === 'BuyProducts' && isOverTabs()) {
      return openOver('BuyProducts', { ...(listing as object), goBack: true, key: freshKey() });
    }
    openOver(rule.route, params);
  },
});

export function useLinkRouter() {
  const store = useStore<AppState>();
  return useMemo(() => createLinkRouter(store), [store]);
}
