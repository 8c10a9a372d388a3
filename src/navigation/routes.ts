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
type Inside<Held> = { [Name in keyof Held]: { screen: Name; params?: Held[Name] } }[keyof Held];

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

/** One of these pages with its params. For functions that decide which page comes next. */
export type NextPage<Names extends RouteName> = {
  [Name in Names]: { page: Name; params: Routes[Name] };
}[Names];

/** Loads a screen when it is first opened. */
export type ScreenLoader = () => { default: React.ComponentType<never> };
export type Screens<Names extends string> = Record<Names, ScreenLoader>;
