import { query } from '~/base/address';
import type { BrandRecord } from '~/base/records/catalogue';
import { ApiClient } from '../core/client';

export type BrandFilter = 'featured' | 'popular';

export const brandService = {
  getBrands: (filter?: BrandFilter) => ApiClient.get<BrandRecord[]>(`/brands${query({ filter })}`),
};
