import type { TagRecord } from '~/base/records/catalogue';
import type { Failure } from '../core/client';
import { family } from '../core/family';

export const getTags = family<{ payload: TagRecord[] }, { error?: Failure }>()(
  'TAGS::GET_TAGS_REQUESTED',
  'TAGS::GET_TAGS_SUCCESSFUL',
  'TAGS::GET_TAGS_ERRORED',
);
