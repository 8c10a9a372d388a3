import { navigate } from '~/navigation/navigation';
import type { ScreenName } from '~/navigation/routes';
import { getBrandsAndSizes } from '~/state/category/creators';
import { resumeFailed } from '~/state/sell/creators';
import type { AppThunk } from '~/state/store';

const steps: ScreenName[] = [
  'ImageSelection',
  'ImageEdition',
  'CategorySelection',
  'SubCategorySelection',
  'SubSubCategorySelection',
  'BrandSelection',
  'ConditionSelection',
  'SizeSelection',
  'TagsSelection',
  'ColorSelection',
  'WriteDescription',
  'SetPrice',
  'ReviewAndPublish',
];

/**
 * Opens publishing where the seller left off: at the step that is open, or at the review of a product whose upload has
 * failed, with all steps below it so that she can go back to them. Otherwise at the first step. If several have failed,
 * `key` can name one of these drafts.
 */
export const openPublishing =
  (key?: number): AppThunk =>
  (dispatch, getState) => {
    if (getState().sell.images.length) return navigate('Sell');
    dispatch(resumeFailed(key));
    const { selectedSubSubCategory: kind } = getState().sell;
    // The store may have the lists for another product.
    if (kind) void dispatch(getBrandsAndSizes(kind.id));
    const open = kind ? steps : steps.slice(0, 1);
    navigate('Sell', { state: { index: open.length - 1, routes: open.map((name) => ({ name })) } });
  };
