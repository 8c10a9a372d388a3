import { request, type Request } from '../core/request';
import * as f from './families';
import { brandService, type BrandFilter } from './service';

const load = (
  family: typeof f.getBrands | typeof f.getFeaturedBrands | typeof f.getPopularBrands,
  filter?: BrandFilter,
): Request =>
  request(family, {
    call: () => brandService.getBrands(filter),
    expect: 200,
    done: ([...payload]) => ({ payload }),
  });

export const getBrands = (filter?: BrandFilter) => load(f.getBrands, filter);
export const getFeaturedBrands = () => load(f.getFeaturedBrands, 'featured');
export const getPopularBrands = () => load(f.getPopularBrands, 'popular');
