import type { Open } from './later';

/** Messages, help, guides. */
export type SupportRoutes = Open<
  | 'MessageThreadScreen'
  | 'MessageScreen'
  | 'MyRequests'
  | 'RequestConversation'
  | 'NewRequest'
  | 'HelpMainMenu'
  | 'Help'
  | 'HowItWorks'
  | 'HowToBuy'
  | 'HowToSell'
  | 'TermsAndConditions'
  | 'Politics'
  | 'ConsumerDefense'
  | 'OnLiveScreen'
>;
