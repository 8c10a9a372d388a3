/*
 * Defines the actions for both brand lists, kept apart so that loading one list doesn't look like
 * loading the other.
 */
import type { BrandRecord } from '~/base/records/catalogue';
import { family } from '../core/family';

export const getBrands = family<{ payload: BrandRecord[] }>()(
  'BRANDS::GET_BRANDS_REQUESTED',
  'BRANDS::GET_BRANDS_SUCCESSFULL',
  'BRANDS::GET_BRANDS_ERRORED',
);
export const getFeaturedBrands = family<{ payload: BrandRecord[] }>()(
  'BRANDS::GET_FEATURED_BRANDS_REQUESTED',
  'BRANDS::GET_FEATURED_BRANDS_SUCCESSFULL',
  'BRANDS::GET_FEATURED_BRANDS_ERRORED',
);
