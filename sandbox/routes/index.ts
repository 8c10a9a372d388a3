import { open } from '../core/call';
import { authentication } from './authentication';
import { account } from './account';

export const heartbeat = [open('GET /heartbeat', {}, ({ market }) => market.heartbeat)];

/** The list of each resource. */
export const calls = [...authentication, ...account];
