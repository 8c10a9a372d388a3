import type { RouteName, Routes } from '../navigation/routes';
import { captured, type Captured, type Found } from './params';

export interface DeepLinkRule {
  /** The path of the web site for which phones open the app; "*" stands for one or more parts. */
  path?: string;
  regexp: RegExp;
  /** The names of the groups that `regexp` captures, in order. */
  names: string[];
  /** The screen that opens. "emailPin" stands for the function `enterEmailPin`. */
  route: RouteName | 'emailPin';
  /** Builds the screen's params from the link. Without this function the screen gets none. */
  getParams?: (found: Found) => Record<string, unknown>;
}

/** The names in a path: "orderId" for "/ordenes/<orderId>". */
type NamesIn<Shape> = Shape extends `${string}<${infer Name}>${infer Rest}` ? Name | NamesIn<Rest> : never;
type ParamsFor<Route> = Route extends RouteName ? Routes[Route] : undefined;
/** What the screen gets without `getParams`. */
type Plain<Shape> = [NamesIn<Shape>] extends [never] ? undefined : Captured<NamesIn<Shape>>;
type GetParams<Shape, Route> = (found: Found<NamesIn<Shape>>) => ParamsFor<Route>;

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
 * others. A rule without a param that the screen needs doesn't compile.
 */
export function rule<Shape extends string | RegExp, Route extends DeepLinkRule['route']>(
  shape: Shape,
  route: Route,
  ...[getParams]: Plain<Shape> extends ParamsFor<Route>
    ? [getParams?: GetParams<Shape, Route>]
    : [getParams: GetParams<Shape, Route>]
): DeepLinkRule {
  const build = getParams as DeepLinkRule['getParams'];
  if (typeof shape !== 'string') return { regexp: shape, names: [], route, getParams: build };
  const names = [...shape.matchAll(/<(\w+)>/g)].map(([, name = '']) => name);
  return {
    path: shape.replace(/\?.*/, '').replace(/<\w+>/g, '*'),
    regexp: patternOf(shape),
    names,
    route,
    getParams: build ?? (names.length ? captured : undefined),
  };
}
