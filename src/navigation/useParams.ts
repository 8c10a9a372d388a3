import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

const none = {};

/** The params of an open page. If it can be opened without params, they may all be missing. */
type Received<Params> = undefined extends Params ? Partial<NonNullable<Params>> : Params;

/** The params of the page that calls it: `useParams<'Login'>()`. Without params it returns an empty object. */
export const useParams = <Name extends RouteName>(): Received<Routes[Name]> =>
  (useRoute().params ?? none) as Received<Routes[Name]>;
