/*
 * Loads all brands or the featured ones, with one shared request description.
 */
import type { BrandRecord } from '~/base/records/catalogue';
import { list, type Raw } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { brandService } from './service';

const load = (filter?: 'featured') => ({
  call: () => brandService.getBrands(filter),
  expect: 200,
  done: (body: Raw<BrandRecord[]>) => ({ payload: list(body, 'name') }),
});

export const getBrands = creator(f.getBrands, load);
/**
 * The wrapper fixes the filter, while `getBrands` hands its own argument to `load`.
 */
export const getFeaturedBrands = creator(f.getFeaturedBrands, () => load('featured'));
