import type { SizeRecord } from '~/base/records/catalogue';
import { ApiClient } from '../core/client';

export const sizeService = {
  getSizes: () => ApiClient.get<SizeRecord[]>('/sizes/all'),
  /** The sizes that a user can choose as her own. Each tells whether it is for tops, bottoms or shoes. */
  getUserSizes: () => ApiClient.get<SizeRecord[]>('/sizes/v2'),
};
