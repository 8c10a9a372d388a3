import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { followPages, matchHistory } from '~/platform/back';
import { hideCoveredPages } from '~/platform/coveredPages';
import { ThemeColors } from '~/ui/theme';

hideCoveredPages();

const theme = {
  ...DefaultTheme,
  dark: false,
  colors: {
    ...DefaultTheme.colors,
    notification: ThemeColors.tintColor,
    background: ThemeColors.backgroundColor,
  },
};

/** How many times the user can go back, in this navigator and in those inside it. */
function depth(state?: NavigationState | PartialState<NavigationState>): number {
  if (!state) return 0;
  const visited =
    state.type === 'tab' ? (state.history as { key: string }[]).map(({ key }) => key) : undefined;
  const behind = state.routes.filter((route, i) =>
    visited ? visited.includes(route.key!) : i <= state.index!,
  );
  return behind.reduce((sum, route) => sum + depth(route.state), behind.length - 1);
}
const pages = {
  depth: () => (navigationRef.isReady() ? depth(navigationRef.getRootState()) : 0),
  back: () => {
    if (navigationRef.canGoBack()) navigationRef.goBack();
  },
};

/** Routes that are navigators, not pages. One is the current route for a moment, until its first page is open. */
const navigators = ['App', 'Root', 'Sell', 'Auth', 'Comprar'];
let last = '';

interface Props {
  children: ReactNode;
  /** The pages that are open at the start, instead of the home page. */
  opened?: InitialState;
  onReady(): void;
  /** Called when a page with another name gets the focus. */
  onRoute(name: string): void;
}

export function Container({ children, opened, onReady, onRoute }: Props) {
  useEffect(() => followPages(pages), []);
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={opened}
      theme={theme}
      linking={{ enabled: false, prefixes: [] }}
      documentTitle={{ enabled: false }}
      onReady={() => {
        last = currentRoute()?.name ?? '';
        matchHistory();
        onReady();
      }}
      onStateChange={() => {
        matchHistory();
        const name = currentRoute()?.name;
        if (!name || name === last || navigators.includes(name)) return;
        last = name;
        onRoute(name);
      }}
    >
      {children}
    </NavigationContainer>
  );
}
