/*
 * Requests the colors from the catalog service and passes them on as the payload of `done`.
 */
import { catalogService } from '../category/service';
import { list } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';

export const getColors = creator(f.getColors, () => ({
  call: catalogService.getColors,
  expect: 200,
  done: (body) => ({ payload: list(body, 'name') }),
}));
