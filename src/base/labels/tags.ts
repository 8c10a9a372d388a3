/*
 * Maps each type of tag to its Spanish title.
 */
import type { TagRecord } from '../records/catalogue';

export const tagTitles: Record<TagRecord['type'], string> = {
  OCCASION: 'Tags de ocasion',
  STYLE: 'Tags de estilo',
  MATERIAL: 'Tags de material',
};
