/*
 * Reads the store once after mounting and requests the lists that are empty there, independently
 * of one another. It uses `getState` and no selector, so the hook doesn't render its component
 * again when a list arrives.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getBrands } from '~/state/brand/creators';
import { retrieveCategories } from '~/state/category/creators';
import { getColors } from '~/state/colors/creators';
import { getSizes } from '~/state/size/creators';
import type { AppStore } from '~/state/store';
import { getTags } from '~/state/tags/creators';

/** Loads the options of the filters that the store doesn't have, because a request for them has failed. */
export function useOptions(): void {
  const { dispatch, getState } = useStore() as AppStore;
  useEffect(() => {
    const { category, brand, size, tags, colors } = getState();
    // A missing tree counts like an empty one.
    if (!category.categoryStruct?.length) void dispatch(retrieveCategories());
    if (!brand.brands.length) void dispatch(getBrands());
    if (!size.sizes.length) void dispatch(getSizes());
    if (!tags.tags.length) void dispatch(getTags());
    if (!colors.colors.length) void dispatch(getColors());
  }, [dispatch, getState]);
}
