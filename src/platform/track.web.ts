/*
 * Hands both kinds of report to `recordForTests`, the errors as plain strings.
 */
import { recordForTests } from './recorded.web';
import type { Track } from './track.types';

export const track: Track = {
  event: (name, data) => recordForTests('event', { name, data }),
  error: (error) => recordForTests('error', String(error)),
};
