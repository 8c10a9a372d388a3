import type { RouteName } from '../navigation/routes';
import { captured, type GetParams } from './params';

export interface DeepLinkRule {
  /** What of the web site it takes the place of; * is one part of the path or more. */
  path?: string;
  regexp: RegExp;
  /** What the pattern captures, in order. */
  names: string[];
  /** The page that it opens; "emailPin" takes the PIN of a registration to the page that waits for it. */
  route: RouteName | 'emailPin';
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
    path: shape.replace(/\?.*/, '').replace(/<\w+>/g, '*'),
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
