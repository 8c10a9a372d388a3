import { request, type Request } from '../core/request';
import * as f from './families';
import { orderService } from './service';

export const getOrderById = (orderId: number): Request =>
  request(f.getOrderById, {
    call: () => orderService.getOrderById(orderId),
    expect: 200,
    done: ({ ...payload }) => ({ payload }),
    dialog: true,
  });
