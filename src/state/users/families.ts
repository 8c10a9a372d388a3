import type { TaxAgencyRecord } from '../../base/records/account';
import type { Failure } from '../core/client';
import { action, family } from '../core/family';

/** What the server answered; nothing when no answer came. */
type Refused = { error?: Failure };

export const updatePersonId = family<{ payload: unknown }, Refused>()(
  'UPDATE_PERSON_ID_REQUESTED',
  'UPDATE_PERSON_ID_SUCCESSFULL',
  'UPDATE_PERSON_ID_ERRORED',
);
export const getUserAfipInfo = family<{ afipInfo: TaxAgencyRecord }, Refused>()(
  'GET_USER_AFIP_INFO_REQUESTED',
  'GET_USER_AFIP_INFO_SUCCESSFULL',
  'GET_USER_AFIP_INFO_ERRORED',
);

/** How the step for the tax id ended, until the sale that waits for it takes it up. */
export type TagCreation = 'allow-success' | 'allow-error' | '';
export const tagCreation = action<{ payload: { value: TagCreation } }>()('ALLOW_USER_TAG_CREATION');
