import type { DeviceRecord } from '../../src/base/records/account';
import type { CarrierRecord, LocalityRecord } from '../../src/base/records/shipping';
import type { Upload } from '../core/fields';
import { firstHeartbeat, type Heartbeat } from './heartbeat';
import type { Message, Pin } from './pins';
import { brands, carriers, localities, sizes, type Named, type Size } from './reference';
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
  brands: Named[];
  sizes: Size[];
  carriers: CarrierRecord[];
  localities: LocalityRecord[];
}

export function emptyMarket(): Market {
  let last = 1000;
  const newId = () => ++last;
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
    brands: brands(newId),
    sizes: sizes(newId),
    carriers: carriers(newId),
    localities: localities(newId),
  };
}
