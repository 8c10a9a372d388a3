import type { Answered } from '~/blocks/useAnswer';
import { getBrandsAndSizes } from '~/state/category/creators';
import type { BrandsAndSizes } from '~/state/category/families';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/**
 * The brands, sizes and tags for the product that is being published. `kind` is its category: as long as the store
 * has the lists of another category, there is no answer.
 */
export function useKindLists(kind: string): Answered<BrandsAndSizes> {
  const dispatch = useAppDispatch();
  const { brandsAndSizes, listsOf, listsFailed } = useAppSelector(({ category }) => category);
  const isThere = listsOf === kind;
  return {
    answer: isThere ? brandsAndSizes : undefined,
    loading: !isThere && !listsFailed,
    failed: !isThere && listsFailed,
    retry: () => void dispatch(getBrandsAndSizes(kind)),
  };
}
