import { member } from '../core/call';
import { privateStats } from '../data/statistics';

export const account = [
  member('GET /users/{user}/stats/private', {}, ({ me, market }) => privateStats(market, me)),
];
