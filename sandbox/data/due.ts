import type { Market } from './model';
import { endOffers } from './offers';
import { lapseMatches } from '../programme/relations';
import { lapsePurchases } from '../trade/lapses';

/** What happens by itself when its time has come: each resource adds its check. */
const checks: ((market: Market) => void)[] = [endOffers, lapsePurchases, lapseMatches];

/** Runs before every call, so that time works alone too, and when the clock is moved. */
export const letDueHappen = (market: Market) => checks.forEach((check) => check(market));
