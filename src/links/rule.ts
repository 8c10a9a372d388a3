import type { RouteName } from '../navigation/routes';
import { captured, type GetParams } from './params';

export interface DeepLinkRule {
  /** The path of the web site for which phones open the app; "*" stands for one or more parts. */
  path?: string;
  regexp: RegExp;
  /** The names of the groups that `regexp` captures, in order. */
  names: string[];
  /** The screen that opens. "emailPin" stands for the function `enterEmailPin`. */
  route: RouteName | 'emailPin';
  /** Builds the screen's params from the link. Without this function the screen gets none. */
  getParams?: GetParams;
}

const PART = '[^/#?]+';
const END = '[/#?]?$';
const QUERY = '[/#?]&?[^&?=]*=[^?]*';

/** Ignores the difference between capital and small letters, except in a path that needs a query. */
function patternOf(shape: string): RegExp {
  const [path = '', query] = shape.split('?');
  const text = path.replace('.', '\\.').replace(/\*/g, PART).replace(/<\w+>/g, `(${PART})`);
  return query === undefined ? new RegExp(`^${text}${END}`, 'i') : new RegExp(`^${text}${QUERY}`);
}

/**
 * The rule for one path. The screen gets the named parts of the path as params, unless `getParams` returns
 * others.
 */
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
