/*
 * Lays out one row per category, followed by two fixed rows for promotions and for all products.
 * Null and an empty array both show `instead`, and the fixed rows stay, so products can be reached
 * even without categories.
 */
import type { ReactNode } from 'react';
import type { CategoryNode } from '~/base/records/catalogue';
import type { PictureProps } from '~/ui/Picture';
import { CategoryRow } from '../shared/CategoryRow';

/**
 * Keyed by the category's name as it is stored, not by the upper-case text on the row. Another
 * name gives no icon.
 */
const pictures: Record<string, PictureProps['name'] | undefined> = {
  Mujer: 'categories/women',
  Kids: 'categories/kids',
  Hombre: 'categories/men',
};

interface CategoryListProps {
  categories: readonly CategoryNode[] | null;
  /** Shown while there are no categories. */
  instead: ReactNode;
  onSelectCategory: (category: CategoryNode) => unknown;
  saleProducts: () => unknown;
  viewAll: () => unknown;
}

export const CategoryList = (props: CategoryListProps) => (
  <>
    {props.categories?.length
      ? props.categories.map((category) => (
          <CategoryRow
            key={category.id}
            name={category.name.toUpperCase()}
            icon={pictures[category.name]}
            onPress={() => props.onSelectCategory(category)}
          />
        ))
      : props.instead}
    <CategoryRow name="EN PROMO HOY" icon="categories/promotions" onPress={props.saleProducts} />
    <CategoryRow name="VER TODO" icon="chevron-right" onPress={props.viewAll} last />
  </>
);
