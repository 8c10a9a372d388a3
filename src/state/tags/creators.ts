/*
 * Requests the tags from the catalog service and passes the list in the body on as payload.
 */
import { catalogService } from '../category/service';
import { list } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';

export const getTags = creator(f.getTags, () => ({
  call: catalogService.getTags,
  expect: 200,
  done: (body) => ({ payload: list(body, 'name') }),
}));
