import type { DeviceRecord } from '~/base/records/account';
import type { CategoryNode, ColorRecord, TagRecord } from '~/base/records/catalogue';
import type { BannerRecord } from '~/base/records/home';
import type { CarrierRecord, LocalityRecord } from '~/base/records/shipping';
import type { Upload } from '../core/fields';
import { categories, type Kind } from './categories';
import { firstHeartbeat, type Heartbeat } from './heartbeat';
import type { Message, Pin } from './pins';
import type { Product } from './products';
import { type Brand, brands, carriers, colours, localities, tags } from './reference';
import { type Size, sizes } from './sizes';
import type { Ticket } from './tickets';
import type { User } from './users';

/**
 * Everything a sandbox keeps; each resource adds its collection. Moments are Dates: they grow older when the
 * clock is moved. What must not move, such as a birth date, is text.
 */
export interface Market {
  /** One row of numbers for all kinds, so that the id of one thing never finds another. */
  newId(): number;
  users: Map<number, User>;
  /** Token to user id. */
  sessions: Map<string, number>;
  /** The one pending PIN of each user, by user id. */
  pins: Map<number, Pin>;
  /** Newest first. */
  outbox: Message[];
  devices: (DeviceRecord & { user: number })[];
  /** Push token to user id. */
  pushTokens: Map<string, number>;
  /** Uploaded pictures by the random name in their address. */
  uploads: Map<string, Upload>;
  heartbeat: Heartbeat;
  /** Also each closet's own list holds them. */
  products: Map<number, Product>;
  tickets: Ticket[];
  banners: BannerRecord[];
  /** Litres saved, and when that was counted. */
  water: { total: number; counted: Date };
  tree: CategoryNode[];
  /** The lowest categories of the tree, where products are. */
  kinds: Kind[];
  brands: Brand[];
  sizes: Size[];
  tags: TagRecord[];
  colours: ColorRecord[];
  carriers: CarrierRecord[];
  localities: LocalityRecord[];
}

export function emptyMarket(): Market {
  let last = 1000;
  const newId = () => ++last;
  const allSizes = sizes(newId);
  return {
    newId,
    users: new Map(),
    sessions: new Map(),
    pins: new Map(),
    outbox: [],
    devices: [],
    pushTokens: new Map(),
    uploads: new Map(),
    heartbeat: { ...firstHeartbeat },
    products: new Map(),
    tickets: [],
    banners: [],
    water: { total: 0, counted: new Date() },
    ...categories(allSizes),
    brands: brands(newId),
    sizes: allSizes,
    tags: tags(newId),
    colours: colours(newId),
    carriers: carriers(newId),
    localities: localities(newId),
  };
}
