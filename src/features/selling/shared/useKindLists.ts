import type { Answered } from '~/blocks/useAnswer';
import { getBrandsAndSizes } from '~/state/category/creators';
import type { BrandsAndSizes } from '~/state/category/families';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/** The brands, sizes and tags of the kind of product that is being published: never those of another one. */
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
