import { list, type Raw } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { financialService } from './service';

export const getBankList = creator(f.getBankList, () => ({
  call: financialService.getBanks,
  expect: 200,
  done: (body) => {
    const names = body ? list(body as Raw<string[]>) : [];
    // Sorted by character codes, not by the rules of a language.
    return { payload: { data: [...names].sort().map((name) => ({ name })) } };
  },
}));
