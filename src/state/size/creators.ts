/*
 * Loads the sizes and sorts them before they reach the slice, which stores them in the order
 * received.
 */
import { sortedSizes } from '~/base/sizeOrder';
import { list } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { sizeService } from './service';

export const getSizes = creator(f.getSizes, () => ({
  call: sizeService.getSizes,
  expect: 200,
  done: (body) => ({ payload: sortedSizes(list(body, 'name')) }),
}));
