import { list } from '../core/body';
import { refusal } from '../core/failure';
import { creator } from '../core/request';
import * as f from './families';
import { partnerService } from './service';

/** The agreements under which a reseller can sell, each with the SKU of its next garment. */
export const getResellerRelationSkus = creator(f.getResellerRelationSkus, (partnerId: number) => ({
  call: () => partnerService.getResellerRelationSkus(partnerId),
  expect: 200,
  done: (body) => ({ payload: list(body, 'partnerRelation') }),
  errored: refusal,
}));
