import type { CategoryNode } from '../../base/records/catalogue';
import { family } from '../core/family';
import * as t from '../core/types';

export const retrieveCategories = family<{ struct: CategoryNode[] }>()(
  t.CATEGORIES_RETRIEVE_REQUESTED,
  t.CATEGORIES_RETRIEVE_SUCCESSFULL,
  t.CATEGORIES_RETRIEVE_ERRORED,
);
