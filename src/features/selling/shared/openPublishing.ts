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

/** What the seller chooses, in the order of the steps. */
const choices = {
  selectedCategory: 'CategorySelection',
  selectedSubCategory: 'SubCategorySelection',
  selectedSubSubCategory: 'SubSubCategorySelection',
  brand: 'BrandSelection',
  condition: 'ConditionSelection',
  size: 'SizeSelection',
  color: 'TagsSelection',
  description: 'WriteDescription',
} as const;

/** The first step that she hasn't done yet, or the review. */
function stepToOpen({ sell, auth }: AppState): ScreenName {
  if (!sell.images.length) return 'ImageSelection';
  // Only photos that aren't ready for the catalogue yet have a size.
  if (sell.images.some(({ width }) => width)) return 'ImageEdition';
  const missing = (Object.keys(choices) as (keyof typeof choices)[]).find((choice) => !sell[choice]);
  if (missing) return choices[missing];
  // The next step sets the prices, also empty ones. Without them the description may be half a sentence.
  if (sell.originalPrice === null) return 'WriteDescription';
  const isShowroom = hasRole(auth.statsPrivate, 'ROLE_SHOWROOM');
  const { isReady } = checkPrices(typedPrices(sell, isShowroom), isShowroom);
  // There is a stock once she has continued from the price, and a showroom from the stock.
  return isReady && sell.stock !== null ? 'ReviewAndPublish' : 'SetPrice';
}

/**
 * Opens publishing where the seller left off: at the step that is open, or at the next step of a product that waits,
 * because its upload has failed or her session had ended. The steps before it are below, so that she can go back to
 * them. If several products wait, `key` can name one of these drafts.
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
