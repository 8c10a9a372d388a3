import { catalogService } from '../category/service';
import { refusal } from '../core/failure';
import { request, type Request } from '../core/request';
import * as f from './families';

export const getTags = (): Request =>
  request(f.getTags, {
    call: catalogService.getTags,
    expect: 200,
    done: ([...payload]) => ({ payload }),
    errored: refusal,
  });
