import { catalogService } from '../category/service';
import { refusal } from '../core/failure';
import { request, type Request } from '../core/request';
import * as f from './families';

export const getColors = (): Request =>
  request(f.getColors, {
    call: catalogService.getColors,
    expect: 200,
    done: ([...payload]) => ({ payload }),
    errored: refusal,
  });
