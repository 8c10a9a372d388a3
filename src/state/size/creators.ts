import { request, type Request } from '../core/request';
import * as f from './families';
import { sizeService } from './service';

export const getSizes = (): Request =>
  request(f.getSizes, { call: sizeService.getSizes, expect: 200, done: ([...payload]) => ({ payload }) });
