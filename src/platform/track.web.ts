import { record } from './recorded.web';
import type { Track } from './track.types';

export const track: Track = {
  event: (name, data) => record('event', { name, data }),
  error: (error) => record('error', String(error)),
};
