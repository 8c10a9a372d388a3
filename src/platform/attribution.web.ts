/*
 * Passes events to `recordForTests` instead of a tracking service; all ids resolve to null.
 */
import type { Attribution } from './attribution.types';
import { recordForTests } from './recorded.web';

const none = async () => null;

export const attribution: Attribution = {
  start: () => () => undefined,
  send: (event) => recordForTests('attribution', event),
  id: none,
  idfa: none,
  googleAdId: none,
};
