/*
 * Answers the requests for the home page, its banners and the campaigns. Guests and members get
 * their sections from the same `homeSections`, which receives the member only on her own route.
 * The campaign answers are constants that depend on neither the market nor the query.
 */
import { member, open } from '../core/call';
import { flag, optional } from '../core/fields';
import { freeShipping, welcomeBuyer, welcomeSeller } from '../data/campaigns';
import { continueSections, homeSections, water } from '../data/home';

export const home = [
  open('GET /home', {}, ({ market }) => homeSections(market)),
  member('GET /homes/{user}/user', {}, ({ me, market }) => homeSections(market, me)),
  member('GET /homes/{user}/user/continue', {}, ({ me }) => continueSections(me)),
  open('GET /home/water', {}, ({ market }) => water(market)),

  open(
    'GET /publicity/banners',
    { query: { onlyActive: optional(flag), onlyApp: optional(flag) } },
    ({ market }) => market.banners,
  ),
  open('GET /campaign/welcome', {}, () => welcomeBuyer),
  open('GET /campaign/welcome/seller', {}, () => welcomeSeller),
  member('GET /campaign/freeshipping', {}, () => freeShipping),
];
