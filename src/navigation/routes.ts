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

/**
 * The params as the last argument of a function that opens the page. With a new `key` from `freshKey` a new page
 * opens, even if one of that name is open.
 */
export type ParamsOf<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name] & { key?: number }]
  : [params: Routes[Name] & { key?: number }];

/** One of these pages with its params. For functions that decide which page comes next. */
export type NextPage<Names extends RouteName> = {
  [Name in Names]: { page: Name; params: Routes[Name] };
}[Names];

/** Loads a screen when it is first opened. */
export type ScreenLoader = () => { default: React.ComponentType<never> };
export type Screens<Names extends string> = Record<Names, ScreenLoader>;
