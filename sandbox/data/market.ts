import type {
  NotificationPreferences,
  PayoutSlots,
  Sanction,
  UserProfileRecord,
} from '../../src/base/records/account';
import { firstHeartbeat } from './heartbeat';

/** One account. Moments are Dates, which grow older with the sandbox's clock; a birth date is text and stays. */
export interface User {
  id: number;
  username: string;
  password: string;
  firstName: string;
  lastName: string;
  email: string | null;
  emailVerified: boolean;
  phone: string | null;
  phoneVerified: boolean;
  roles: string[];
  blocked: boolean;
  created: Date;
  lastActivity: Date;
  gender: 'male' | 'female' | 'dont_tell' | null;
  birthDate: string | null;
  personId: string | null;
  description: string | null;
  /** Path of the profile picture. */
  picture: string | null;
  interests: UserProfileRecord[];
  sanctions: Sanction[];
  payout: PayoutSlots;
  preferences: NotificationPreferences;
  /** Accounts of the seeds: the name tests know them by, and what they are for. */
  seed?: { key: string; about: string };
}

export interface Message {
  to: string;
  channel: 'EMAIL' | 'SMS' | 'WHATSAPP' | 'CALL' | 'PUSH';
  text: string;
  pin?: string;
  at: Date;
}

/** Everything the sandbox keeps. Each resource adds its own collection here. */
export interface Market {
  /** One row of numbers for all kinds, so that an id taken for another's finds nothing. */
  newId(): number;
  users: Map<number, User>;
  /** Token to user id. */
  sessions: Map<string, number>;
  /** Newest first. */
  outbox: Message[];
  heartbeat: typeof firstHeartbeat;
}

export function emptyMarket(): Market {
  let last = 1000;
  return {
    newId: () => ++last,
    users: new Map(),
    sessions: new Map(),
    outbox: [],
    heartbeat: { ...firstHeartbeat },
  };
}
