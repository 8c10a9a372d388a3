/*
 * Runs every seeding step in the order they depend on, sharing one market and one set of dice.
 * Accounts come first, because later steps look them up by key. The long histories of some
 * accounts aren't made here but left in `market.later` as a function to call.
 */
import type { Market } from '../data/model';
import { addAccounts } from './accounts';
import { addAlerts } from './alerts';
import { addBonds } from './bonds';
import { addBought } from './bought';
import { fillCarts } from './carts';
import { addConsignments } from './consignment';
import { addConversations } from './conversations';
import { dice } from './dice';
import { addDiscounts } from './discounts';
import { members } from './members';
import { addMovements } from './movements';
import { addNotifications } from './notifications';
import { addOffers } from './offers';
import { tailor, tidy } from './past';
import { account } from './people';
import { addBanners } from './publicity';
import { addProgramme } from './programme';
import { addReturns } from './returns';
import { addReviews } from './reviews';
import { addSavings } from './savings';
import { addSituations } from './situations';
import { addSold } from './sold';
import { addUpTo, fillCategories, fillClosets } from './stock';
import { addTickets } from './tickets';
import { addUnpaid } from './unpaid';
import { fillWallet } from './wallet';

export interface SeedOptions {
  password: string;
  /** At least this many products are on sale. */
  products: number;
}

/** Fills the market as users would find it on any day. It is the same at every start. */
export function usualSeeds(market: Market, { password, products }: SeedOptions) {
  // All steps draw from this one sequence, so an extra roll or a change of order alters every
  // random value after it.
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
  addNotifications(market);
  market.water.total = 48_250_000;
  fillCategories(market, chance);
  addUpTo(market, chance, products);

  const garment = tailor(market);
  addSavings(market, garment);
  fillCarts(market, garment);
  addOffers(market, garment);
  // Has to come before `market.later` is set, which looks up the account "supplier" from this
  // list.
  addAccounts(market, password, members);
  addProgramme(market);
  tidy(market);
  // The keys are account keys, used for the lookups below. The functions run in this order.
  const histories = {
    purchases: addBought,
    sales: addSold,
    exchanges: addReturns,
    movements: addMovements,
    unpaid: addUnpaid,
    supplier: addConsignments,
  };
  // "reseller" is added by hand because it has no function of its own: `addConsignments` also
  // creates sales for it.
  market.later = {
    accounts: new Set([...Object.keys(histories), 'reseller'].map((key) => account(market, key))),
    // Nothing records that this has run, so a second call would add the orders again. `tidy` is
    // repeated because the first call came before these histories.
    make() {
      for (const add of Object.values(histories)) add(market, garment);
      tidy(market);
    },
  };
}
