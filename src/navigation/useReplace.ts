import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RouteName, Routes } from './routes';

/** Params may only be left out where the route can do without. */
type Params<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

/**
 * For a page whose work is done: `const replaceWith = useReplace()`, then `replaceWith(name, params)` puts the next page
 * in its place, so that the way back doesn't lead into it again. Only this page goes, also when another one lies over
 * it by then; when it was closed in the meantime, nothing opens.
 */
export function useReplace() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return useCallback(
    <Name extends RouteName>(name: Name, ...[params]: Params<Name>): void => {
      const { key: target, routes } = navigation.getState()!;
      if (routes.some(({ key }) => key === source))
        navigation.dispatch({ ...StackActions.replace(name, params), source, target });
    },
    [navigation, source],
  );
}
