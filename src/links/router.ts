import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { decoded } from '../base/address';
import { freshKey } from '../navigation/freshKey';
import { isOverTabs, openOver } from '../navigation/navigation';
import { isForMembers } from '../navigation/places';
import { closeBrowserTab } from '../platform/browserTab';
import { isSignedIn } from '../state/auth/selectors';
import { signInFirst } from '../state/auth/signInFirst';
import type { AppStore } from '../state/store';
import { isOfSite, pathOf, queryOf } from './address';
import { enterEmailPin } from './emailPin';
import { rules } from './rules';

/** The first rule that matches a path, with the values in the path. */
function follow(path: string) {
  for (const rule of rules) {
    const match = rule.regexp.exec(path);
    if (!match) continue;
    const parts = rule.names.map((name, i) => [name, decoded(match[i + 1] ?? '')] as const);
    // In the address of a request these would lead to another path, so no screen could load them.
    if (parts.some(([, text]) => text === '.' || text === '..')) return undefined;
    return { rule, parts: Object.fromEntries(parts), query: queryOf(match[0]) };
  }
  return undefined;
}

/** Opens the screen for a link from inside or outside the app. A link without a screen opens the home page. */
export const createLinkRouter = ({ dispatch, getState }: AppStore) => ({
  navigate(link: string): void {
    const path = pathOf(link);
    // Other apps may have added a query to a link of the web site. If no rule matches, try again without the query.
    const found = follow(path) ?? (isOfSite(link) ? follow(path.replace(/[?#][^]*/, '')) : undefined);
    if (!found) return openOver('Home');
    const { rule, ...said } = found;
    const { auth, category } = getState();
    const all = { ...said, categories: category.categoryStruct };
    if (rule.route === 'emailPin') return enterEmailPin(all, auth);
    // A member has nothing to do on the guests' page.
    const params = rule.getParams?.(all);
    if (params?.screen === 'LoginOrRegister' && isSignedIn({ auth })) return;
    // The payment gateway's page may still be open in a browser tab over the app.
    closeBrowserTab();
    if (isForMembers(rule.route) && !isSignedIn({ auth })) {
      return dispatch(signInFirst({ route: rule.route, params }));
    }
    // If a page is open over the tabs, the products open over that page, so that the user can go back to it.
    const { screen, params: listing } = { ...params };
    if (screen === 'BuyProducts' && isOverTabs()) {
      return openOver('BuyProducts', { ...(listing as object), goBack: true, key: freshKey() });
    }
    openOver(rule.route, params);
  },
});

export function useLinkRouter() {
  const store = useStore() as AppStore;
  return useMemo(() => createLinkRouter(store), [store]);
}
