/*
 * Defines the actions for loading sizes; the successful one carries the whole list.
 */
import type { SizeRecord } from '~/base/records/catalogue';
import { family } from '../core/family';

export const getSizes = family<{ payload: SizeRecord[] }>()(
  'SIZES::GET_SIZES_REQUESTED',
  'SIZES::GET_SIZES_SUCCESSFULL',
  'SIZES::GET_SIZES_ERRORED',
);
