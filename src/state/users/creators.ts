import { refusal } from '../core/failure';
import { request, type Request } from '../core/request';
import * as f from './families';
import { userService } from './service';

/** "NN-NNNNNNNN-N" */
export const updatePersonId = (taxId: string): Request =>
  request(f.updatePersonId, {
    call: () => userService.updatePersonId(taxId),
    expect: 204,
    done: (payload) => ({ payload }),
    errored: refusal,
  });

/** What the tax agency knows of these eleven digits. */
export const getUserAfipInfo = (taxId: string): Request =>
  request(f.getUserAfipInfo, {
    call: () => userService.getBillingInfo(taxId),
    expect: 200,
    done: ({ ...afipInfo }) => ({ afipInfo }),
    errored: refusal,
  });

export const allowUserTagCreation = (value: f.TagCreation) => f.tagCreation({ payload: { value } });
