import { useMemo } from 'react';
import type { Id } from '~/base/address';
import { useAppSelector } from '~/state/hooks';
import type { Filters } from './filters';

const find = <Node extends { id: Id }>(nodes: readonly Node[] | null | undefined, id: Id) =>
  nodes?.find((node) => String(node.id) === String(id));

/** The three rows of pills for the categories. The lower rows show what belongs to the choices in the upper ones. */
export function useCategoryRows({ categoryId, subCategories, subSubCategories }: Filters) {
  const tree = useAppSelector(({ category }) => category.categoryStruct);
  return useMemo(() => {
    const below = find(tree, categoryId)?.sub_categories ?? [];
    return [
      { field: 'categoryId', options: tree ?? [], chosen: [categoryId] },
      { field: 'subCategories', options: below, chosen: subCategories },
      {
        field: 'subSubCategories',
        options: subCategories.flatMap((id) => find(below, id)?.sub_sub_categories ?? []),
        chosen: subSubCategories,
      },
    ] as const;
  }, [tree, categoryId, subCategories, subSubCategories]);
}
