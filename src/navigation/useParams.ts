import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

const none = {};

/** What the page was opened with: useParams<'Login'>(). A page opened without params gets an empty map. */
export const useParams = <Name extends RouteName>(): Partial<NonNullable<Routes[Name]>> =>
  (useRoute().params ?? none) as Partial<NonNullable<Routes[Name]>>;
