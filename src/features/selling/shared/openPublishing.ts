import { hasRole } from '~/base/roles';
import { navigate } from '~/navigation/navigation';
import type { ScreenName } from '~/navigation/routes';
import { resumeFailed } from '~/state/sell/creators';
import type { AppState, AppThunk } from '~/state/store';
import { checkPrices, typedPrices } from './prices';
import { loadKindLists } from './useKindLists';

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

/** The step with which the seller goes on: the first one that isn't in order, or the review. */
function stepToOpen({ sell, auth }: AppState): ScreenName {
  if (!sell.images.length) return 'ImageSelection';
  // Only photos that aren't ready for the catalogue yet have a size.
  if (sell.images.some(({ width }) => width)) return 'ImageEdition';
  if (!sell.description) return 'WriteDescription';
  const isShowroom = hasRole(auth.statsPrivate, 'ROLE_SHOWROOM');
  return checkPrices(typedPrices(sell, isShowroom), isShowroom).isReady ? 'ReviewAndPublish' : 'SetPrice';
}

/**
 * Opens publishing where the seller left off: at the step that is open, or at the review of a product whose upload has
 * failed. The steps before it are below, so that she can go back to them. If several have failed, `key` can name one of
 * these drafts.
 */
export const openPublishing =
  (key?: number): AppThunk =>
  (dispatch, getState) => {
    if (getState().sell.images.length) return navigate('Sell');
    dispatch(resumeFailed(key));
    const { selectedSubSubCategory: kind } = getState().sell;
    // The store may have the lists for another product.
    if (kind) dispatch(loadKindLists(kind.id));
    const index = steps.indexOf(stepToOpen(getState()));
    navigate('Sell', { state: { index, routes: steps.slice(0, index + 1).map((name) => ({ name })) } });
  };
