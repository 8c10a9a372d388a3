/*
 * Maps the names of routes to functions that load their screens. Each `require` stands inside a
 * function, so a module is loaded only when its function is called.
 */
import type { Screens } from '~/navigation/routes';
import type { SupportRoutes } from '~/navigation/support';

/**
 * `satisfies` checks the names against the routes, but keeps the exact keys in the type.
 */
export const supportScreens = {
  MessageScreen: () => require('./MessageScreen'),
  MessageThreadScreen: () => require('./MessageThreadScreen'),
  Notificaciones: () => require('./Notificaciones'),
  HelpMainMenu: () => require('./HelpMainMenu'),
  MyRequests: () => require('./MyRequests'),
  RequestConversation: () => require('./RequestConversation'),
  NewRequest: () => require('./NewRequest'),
  HowItWorks: () => require('./HowItWorks'),
  HowToBuy: () => require('./HowToBuy'),
  HowToSell: () => require('./HowToSell'),
  Help: () => require('./Help'),
  // Three routes share this module.
  TermsAndConditions: () => require('./LegalPage'),
  Politics: () => require('./LegalPage'),
  ConsumerDefense: () => require('./LegalPage'),
  OnLiveScreen: () => require('./OnLiveScreen'),
} satisfies Partial<Screens<keyof SupportRoutes | 'Notificaciones'>>;
