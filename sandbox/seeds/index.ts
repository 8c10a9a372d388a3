import type { Market } from '../data/model';
import { addAccounts } from './accounts';
import { addAlerts } from './alerts';
import { addBonds } from './bonds';
import { addConversations } from './conversations';
import { dice } from './dice';
import { addDiscounts } from './discounts';
import { addBanners } from './publicity';
import { addReviews } from './reviews';
import { addSituations } from './situations';
import { addUpTo, fillCategories, fillClosets } from './stock';
import { addTickets } from './tickets';
import { fillWallet } from './wallet';

export interface SeedOptions {
  password: string;
  /** On sale at least. */
  products: number;
}

/** A marketplace as people would find it on any day, the same at every start. */
export function usualSeeds(market: Market, { password, products }: SeedOptions) {
  const chance = dice(2024);
  addAccounts(market, password);
  fillClosets(market, chance);
  addSituations(market, chance);
  fillWallet(market);
  addDiscounts(market);
  addBonds(market, chance);
  addConversations(market, chance);
  addReviews(market, chance);
  addTickets(market);
  addAlerts(market);
  addBanners(market);
  market.water.total = 48_250_000;
  fillCategories(market, chance);
  addUpTo(market, chance, products);
}
