/*
 * Declares the three actions of the request for tags and its payload.
 */
import type { TagRecord } from '~/base/records/catalogue';
import { family } from '../core/family';

export const getTags = family<{ payload: TagRecord[] }>()(
  'TAGS::GET_TAGS_REQUESTED',
  'TAGS::GET_TAGS_SUCCESSFUL',
  'TAGS::GET_TAGS_ERRORED',
);
