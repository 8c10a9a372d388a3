import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ParamsOf, RouteName } from './routes';

/**
 * Replaces the page that calls it with the next one, so that going back doesn't lead to it again: `const
 * replaceWith = useReplace()`, then `replaceWith(name, params)`. It replaces only this page, even if another page
 * covers it by then. If this page has been closed meanwhile, it does nothing.
 */
export function useReplace() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return useCallback(
    <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void => {
      const { key: target, routes } = navigation.getState()!;
      if (routes.some(({ key }) => key === source))
        navigation.dispatch({ ...StackActions.replace(name, params), source, target });
    },
    [navigation, source],
  );
}
