import { open } from '../core/call';
import { account } from './account';
import { authentication } from './authentication';
import { closets } from './closets';
import { contacts } from './contacts';
import { devices } from './devices';
import { interests } from './interests';
import { payout } from './payout';
import { pins } from './pins';
import { profile } from './profile';

/** Asked for beside the API proper, without its headers. */
export const heartbeat = [open('GET /heartbeat', {}, ({ market }) => market.heartbeat)];

/** The calls of every resource. */
export const calls = [
  ...authentication,
  ...pins,
  ...account,
  ...profile,
  ...contacts,
  ...payout,
  ...interests,
  ...closets,
  ...devices,
];
