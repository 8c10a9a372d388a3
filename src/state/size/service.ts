import type { SizeRecord } from '~/base/records/catalogue';
import { ApiClient } from '../core/client';

export const sizeService = {
  getSizes: () => ApiClient.get<SizeRecord[]>('/sizes/all'),
  /** Those that a user can choose as her own, with where they are worn. */
  getUserSizes: () => ApiClient.get<SizeRecord[]>('/sizes/v2'),
};
