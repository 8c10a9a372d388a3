import type { Market } from './model';
import { endOffers } from './offers';
import { lapseMatches } from '../programme/relations';
import { lapsePurchases } from '../trade/lapses';

/**
 * Changes that happen by themselves at some time, such as the end of an offer. Each resource adds its check
 * here.
 */
const checks: ((market: Market) => void)[] = [endOffers, lapsePurchases, lapseMatches];

/** Runs before every call and whenever the clock is moved, so that no timers are needed. */
export const letDueHappen = (market: Market) => checks.forEach((check) => check(market));
