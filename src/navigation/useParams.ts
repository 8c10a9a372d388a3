import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

const none = {};

/** The params of the page that calls it: `useParams<'Login'>()`. Without params it returns an empty object. */
export const useParams = <Name extends RouteName>(): Partial<NonNullable<Routes[Name]>> =>
  (useRoute().params ?? none) as Partial<NonNullable<Routes[Name]>>;
