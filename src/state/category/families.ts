import type { CategoryNode } from '../../base/records/catalogue';
import { family } from '../core/family';

export const retrieveCategories = family<{ struct: CategoryNode[] }>()(
  'CATEGORIES_RETRIEVE_REQUESTED',
  'CATEGORIES_RETRIEVE_SUCCESSFULL',
  'CATEGORIES_RETRIEVE_ERRORED',
);
