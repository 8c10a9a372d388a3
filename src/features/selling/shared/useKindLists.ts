import type { Answered } from '~/blocks/useAnswer';
import { getBrandsAndSizes } from '~/state/category/creators';
import type { BrandsAndSizes } from '~/state/category/families';
import { getColors } from '~/state/colors/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import type { AppThunk } from '~/state/store';

/** Loads what the steps after the category offer. */
export const loadKindLists =
  (kind: string): AppThunk =>
  (dispatch) => {
    void dispatch(getBrandsAndSizes(kind));
    void dispatch(getColors());
  };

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
