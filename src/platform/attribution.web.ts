import type { Attribution } from './attribution.types';
import { record } from './recorded.web';

const none = async () => null;

export const attribution: Attribution = {
  start: () => () => undefined,
  send: (event) => record('attribution', event),
  id: none,
  idfa: none,
  googleAdId: none,
};
