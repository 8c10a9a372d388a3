import type { ColorRecord } from '~/base/records/catalogue';
import type { Failure } from '../core/client';
import { family } from '../core/family';

export const getColors = family<{ payload: ColorRecord[] }, { error?: Failure }>()(
  'COLORS::GET_COLORS_REQUESTED',
  'COLORS::GET_COLORS_SUCCESSFULL',
  'COLORS::GET_COLORS_ERRORED',
);
