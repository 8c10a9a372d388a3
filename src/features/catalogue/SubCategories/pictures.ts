/*
 * Finds the picture for a subcategory by a key made from the names of the category and the
 * subcategory, whatever their accents, capitals and spaces.
 */
import type { PictureProps } from '~/ui/Picture';

/**
 * Keys must be written as `keyOf` makes them, in capitals, without accents and with hyphens:
 * "Kids" and "Bebés" give `KIDS-BEBES`. A key in another form would never be found.
 */
const subCategoryIcons: Record<string, PictureProps['name'] | undefined> = {
  'MUJER-ROPA': 'categories/women-clothes',
  'HOMBRE-ROPA': 'categories/men-clothes',
  'MUJER-CALZADO': 'categories/women-shoes',
  'HOMBRE-CALZADO': 'categories/men-shoes',
  'MUJER-ACCESORIOS': 'categories/women-accessories',
  'HOMBRE-ACCESORIOS': 'categories/men-accessories',
  'MUJER-BELLEZA': 'categories/women-beauty',
  'HOMBRE-BELLEZA': 'categories/men-beauty',
  'MUJER-ALTA-COSTURA': 'categories/haute-couture',
  'KIDS-BEBES': 'categories/babies',
  'KIDS-NINOS': 'categories/boys',
  'KIDS-NINAS': 'categories/girls',
};

/** "Mujer" and "Alta Costura" become "MUJER-ALTA-COSTURA". */
const keyOf = (category: string, subCategory: string) =>
  `${category} ${subCategory}`
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/\s+/g, '-')
    .toUpperCase();

/** Undefined if there is no picture for the subcategory. */
export const pictureOf = (category: string, subCategory: string) =>
  subCategoryIcons[keyOf(category, subCategory)];
