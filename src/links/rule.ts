import type { RouteName } from '../navigation/routes';
import type { AuthState } from '../state/auth/state';
import { captured, type Found, type GetParams } from './params';

export interface DeepLinkRule {
  regexp: RegExp;
  /** What the pattern captures, in order. */
  names: string[];
  /** The page that it opens, or what it does instead. */
  route: RouteName | ((found: Found, auth: AuthState) => void);
  /** Without it the screen gets no params. */
  getParams?: GetParams;
  authenticationRequired?: boolean;
}

const PART = '[^/#?]+';
const END = '[/#?]?$';
const QUERY = '[/#?]&?[^&?=]*=[^?]*';

/** Of a path that needs a query the letter case counts too. */
function patternOf(shape: string): RegExp {
  const [path = '', query] = shape.split('?');
  const text = path.replace('.', '\\.').replace(/\*/g, PART).replace(/<\w+>/g, `(${PART})`);
  return query === undefined ? new RegExp(`^${text}${END}`, 'i') : new RegExp(`^${text}${QUERY}`);
}

/** For everyone. The parts of the path go to the screen by their names, unless `getParams` says otherwise. */
export function open(
  shape: string | RegExp,
  route: DeepLinkRule['route'],
  getParams?: GetParams,
): DeepLinkRule {
  if (typeof shape !== 'string') return { regexp: shape, names: [], route, getParams };
  const names = [...shape.matchAll(/<(\w+)>/g)].map(([, name = '']) => name);
  return {
    regexp: patternOf(shape),
    names,
    route,
    getParams: getParams ?? (names.length ? captured : undefined),
  };
}

/** For who is signed in. */
export const member = (...row: Parameters<typeof open>): DeepLinkRule => ({
  ...open(...row),
  authenticationRequired: true,
});
