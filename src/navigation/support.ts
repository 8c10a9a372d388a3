import type { Id } from '../base/address';

/** A value of a link's query: a name that comes twice brings a list. */
type LinkValue = string | string[];

/** Questions about products, between their sellers and who asks. */
type MessageRoutes = {
  MessageScreen: { userType: 'seller' | 'buyer' };
  MessageThreadScreen: {
    /** The question that began the thread. */
    parentId: Id;
    productImage?: string;
    productId?: Id;
    /** Whose inbox it was opened from; the product page has none. */
    userType?: 'seller' | 'buyer';
  };
};

/** The help desk. */
type TicketRoutes = {
  /** `shouldRefresh`: something may have changed since the list was loaded. */
  MyRequests: { shouldRefresh?: boolean } | undefined;
  /** A list of one id: the ticket has just been created. */
  RequestConversation: { ticketId: Id | [Id] };
  /** A link may choose the reason and the order. */
  NewRequest: { screen: 'NewRequest'; params?: { subject?: LinkValue; order?: LinkValue } } | undefined;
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
