import type { BuyRoutes, ListingRoutes, ProductRoutes } from './catalogue';
import type { CheckoutRoutes } from './checkout';
import type { SignInRoutes } from './signIn';
import type { WelcomeRoutes } from './welcome';
import type { OrderRoutes } from './orders';
import type { SellingRoutes } from './selling';
import type { AccountRoutes } from './account';
import type { SupportRoutes } from './support';
import type { PartnerRoutes } from './partner';

/** Navigators that take any params, because they pass them on to the screens inside. */
type Open<Names extends string> = Record<Names, Record<string, unknown> | undefined>;
/** The params can be left out only if none of them is required. The same holds for `ParamsOf`. */
export type WithParams<Params> = undefined extends Params ? { params?: Params } : { params: Params };
type Inside<Held> = { [Name in keyof Held]: { screen: Name } & WithParams<Held[Name]> }[keyof Held];

/** The routes of the tab bar. */
export type TabRoutes = Open<'Vender'> & {
  Notificaciones: undefined;
  Perfil: undefined;
  Home: undefined;
  Comprar: Inside<BuyRoutes> | undefined;
};

type CatalogueRoutes = ListingRoutes & ProductRoutes;

/** All screens, with their params. */
export type ScreenRoutes = TabRoutes &
  CatalogueRoutes &
  SignInRoutes &
  WelcomeRoutes &
  CheckoutRoutes &
  OrderRoutes &
  SellingRoutes &
  AccountRoutes &
  SupportRoutes &
  PartnerRoutes & { Offline: undefined };

/** Without the Buy tab, which is a navigator. */
export type ScreenName = Exclude<keyof ScreenRoutes, 'Comprar'>;

/** The navigators that are routes themselves. `navigate` also finds the screens inside by their own names. */
type NavigatorRoutes = Open<'App' | 'Root' | 'Sell'> & {
  Auth: Inside<SignInRoutes & WelcomeRoutes> | undefined;
};

export type Routes = ScreenRoutes & NavigatorRoutes;
export type RouteName = keyof Routes;

/** The params that fit all of these routes. `never` if there are none. */
type FitAll<Names extends RouteName> = (
  Names extends unknown ? (params: Routes[Names]) => void : never
) extends (params: infer Params) => void
  ? Params
  : never;

/**
 * The params as the last argument of a function that opens the page. With a new `key` from `freshKey` a new page
 * opens, even if one of that name is open. If the name may be one of several, the params have to fit all of them. If
 * it can be any name, for example one that was stored, they can't be checked.
 */
export type ParamsOf<Name extends RouteName> = RouteName extends Name
  ? [params?: object]
  : undefined extends FitAll<Name>
    ? [params?: FitAll<Name> & { key?: number }]
    : [params: FitAll<Name> & { key?: number }];

/**
 * One of these pages with its params. For functions that decide which page comes next. The two fit already, so open it
 * with `navigate<RouteName>(page, params)`.
 */
export type NextPage<Names extends RouteName> = {
  [Name in Names]: { page: Name; params: Routes[Name] };
}[Names];

/** Loads a screen when it is first opened. */
export type ScreenLoader = () => { default: React.ComponentType<never> };
export type Screens<Names extends string> = Record<Names, ScreenLoader>;
