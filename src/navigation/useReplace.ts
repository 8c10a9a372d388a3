import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

/**
 * For a page whose work is done: the next one takes its place, so that nobody goes back into it, also under a page that
 * was opened meanwhile. For who has left it nothing opens.
 */
export function useReplace() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return <Name extends RouteName>(name: Name, params: Routes[Name]): void => {
    const { key: target, routes } = navigation.getState()!;
    if (routes.some(({ key }) => key === source))
      navigation.dispatch({ ...StackActions.replace(name, params), source, target });
  };
}
