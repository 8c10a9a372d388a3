import type { Id } from '../base/address';

/** Questions about products, and the answers. */
type MessageRoutes = {
  MessageScreen: { userType: 'seller' | 'buyer' };
  MessageThreadScreen: {
    /** The question that began the thread. */
    parentId: Id;
    productImage?: string;
    /** The inbox from which it was opened. Undefined if it was opened from the product's page. */
    userType?: 'seller' | 'buyer';
  };
};

/** The help desk. */
type TicketRoutes = {
  /** `shouldRefresh`: something may have changed since the list was loaded. */
  MyRequests: { shouldRefresh?: boolean } | undefined;
  /** `ticketId` is an array with one id if the ticket has just been created. */
  RequestConversation: { ticketId: Id | [Id] };
  /** A link may preselect the reason and the order. */
  NewRequest: { screen: 'NewRequest'; params?: { subject?: string; order?: string } } | undefined;
  HelpMainMenu: { screen: 'HelpMainMenu'; params?: { openChat?: boolean } } | undefined;
};

/** Guides and pages of the web site. */
type GuideRoutes = {
  HowItWorks: undefined;
  HowToBuy: undefined;
  HowToSell: undefined;
  /** Without `uri` the start page of the help centre. */
  Help: { uri?: string } | undefined;
  TermsAndConditions: undefined;
  Politics: undefined;
  ConsumerDefense: undefined;
  OnLiveScreen: undefined;
};

/** Messages, help, guides. */
export type SupportRoutes = MessageRoutes & TicketRoutes & GuideRoutes;
