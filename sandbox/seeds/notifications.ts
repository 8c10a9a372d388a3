/*
 * Fills the notification lists of two accounts. For "buyer", a local helper combines the templates
 * in kinds with products and people picked by index, and three loops call it from the newest age
 * to the oldest; nothing sorts her list here, so the order of the loops is the order of the list.
 * For "seller", the notifications are derived from the uncensored questions on her products and
 * sorted at the end. Products, users and questions have to exist before this runs.
 */
import { titleOf, isOnSale } from '../data/products';
import type { Market, Notification, Product, User } from '../data/model';
import { pesos } from '../data/notifications';
import { account, livelyUsers } from './people';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const ago = (time: number) => new Date(Date.now() - time);

type Kind = (
  product: Product,
  person: User,
) => Pick<Notification, 'as' | 'title' | 'body' | 'link' | 'by' | 'about'>;

const kinds: Kind[] = [
  (about) => ({
    as: 'BUYER',
    title: 'Bajó de precio',
    body: `${titleOf(about)}, ahora a ${pesos(about.sellingPrice)}`,
    link: `/producto/id/${about.id}`,
    by: about.seller,
    about,
  }),
  (_, by) => ({
    as: 'SELLER',
    title: 'Tenés una nueva seguidora',
    body: by.username,
    link: `/zudevovo/id/${by.id}`,
    by,
    about: null,
  }),
  (about) => ({
    as: 'BUYER',
    title: 'Está otra vez a la venta',
    body: titleOf(about),
    link: `/producto/id/${about.id}`,
    by: null,
    about,
  }),
  (about, by) => ({
    as: 'SELLER',
    title: 'Les gusta lo que vendés',
    body: `${by.username} y otras personas guardaron productos de tu vestidor entre sus favoritos`,
    link: null,
    by,
    about: null,
  }),
];

/** The age of the newest notifications, in hours. */
const newest = [0.2, 2, 3, 5, 25, 30, 50, 100, 150, 190, 192, 200, 300, 400, 500, 600, 700, 710, 730, 740];
/**
 * These are matched by value against the ages in newest, so a number that isn't there too marks
 * nothing as unseen.
 */
const unseen = [0.2, 2, 500];

/**
 * The account "buyer" gets everything with which the list of notifications has to cope: notifications of every age, a
 * whole page that the app doesn't show, withdrawn ones, and some without a picture, date or link. The account
 * "seller" gets the notifications about her questions.
 */
export function addNotifications(market: Market) {
  const buyer = account(market, 'buyer');
  const products = [...market.products.values()].filter((one) => isOnSale(one) && one.seller !== buyer);
  const people = livelyUsers(market).filter((user) => user !== buyer);
  // What special holds wins over the defaults and the template, because it is spread last. A call
  // without "at" leaves the date null.
  const add = (i: number, special: Partial<Notification>) => {
    const told = kinds[i % kinds.length]!(products[(i * 7) % products.length]!, people[i % people.length]!);
    buyer.notifications.push({
      id: market.newId(),
      type: 'CONTRACT',
      seen: true,
      at: null,
      ...told,
      ...special,
    });
  };
  for (const [i, hours] of newest.entries()) add(i, { seen: !unseen.includes(hours), at: ago(hours * HOUR) });
  // 31 days are 744 hours, just older than the 740 that end newest. i % 5 is 0 for 0, 5, 10 and
  // 15: 4 withdrawn ones among 16 campaigns.
  for (let i = 0; i < 20; i += 1) add(i, { type: i % 5 ? 'CAMPAIGN' : 'WITHDRAWN', at: ago(31 * DAY) });
  for (let i = 0; i < 90; i += 1) {
    // Ages run from 32 to 120 days, and the last one has no date. Withdrawn are 3, 23, 43, 63 and
    // 83.
    add(i, { type: i % 20 === 3 ? 'WITHDRAWN' : 'CONTRACT', at: i === 89 ? null : ago((32 + i) * DAY) });
  }

  const seller = account(market, 'seller');
  const questions = seller.products.flatMap(({ threads }) => threads).filter(({ censored }) => !censored);
  for (const { at, author: by, product: about, text } of questions) {
    seller.notifications.push({
      id: market.newId(),
      type: 'CONTRACT',
      as: 'SELLER',
      seen: at < ago(3 * DAY),
      at: new Date(at),
      title: 'Te hicieron una pregunta',
      body: `${by.username} sobre ${titleOf(about)}: "${text}"`,
      link: '/mis-ventas/mensajes',
      by,
      about,
    });
  }
  // The sort needs a date on each entry: a null would throw here.
  seller.notifications.sort((a, b) => b.at!.getTime() - a.at!.getTime());
}
