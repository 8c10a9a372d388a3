import { useEffect } from 'react';
import { getBrands } from '~/state/brand/creators';
import { getColors } from '~/state/colors/creators';
import { useAppDispatch } from '~/state/hooks';
import { getSizes } from '~/state/size/creators';
import { getTags } from '~/state/tags/creators';

/** Loads the options of the filter screen, again for each list that is opened. */
export function useReferenceLists(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    for (const load of [getBrands, getSizes, getTags, getColors]) void dispatch(load());
  }, [dispatch]);
}
