import { record } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { orderService } from './service';

export const getOrderById = creator(f.getOrderById, (orderId: number) => ({
  call: () => orderService.getOrderById(orderId),
  expect: 200,
  done: (body) => ({ payload: record(body) }),
  dialog: true,
}));
