/*
 * Defines the actions for loading the bank names, wrapped as objects.
 */
import { family } from '../core/family';

export const getBankList = family<{ payload: { data: { name: string }[] } }>()(
  'FINANCIAL::BANK_LIST_REQUESTED',
  'FINANCIAL::BANK_LIST_SUCCESSFULL',
  'FINANCIAL::BANK_LIST_ERRORED',
);
