/*
 * Fetches brands from the server, with the optional filter in the query string.
 */
import { query } from '~/base/address';
import type { BrandRecord } from '~/base/records/catalogue';
import { ApiClient } from '../core/client';

export const brandService = {
  getBrands: (filter?: 'featured') => ApiClient.get<BrandRecord[]>(`/brands${query({ filter })}`),
};
