import { isPageOpen, navigate } from '~/navigation/navigation';
import type { ScreenName } from '~/navigation/routes';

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
 * Opens the review of the draft. If the steps before it aren't open any more, they are put below it, so that the
 * seller can go back to them.
 */
export const openReview = () =>
  navigate(
    'Sell',
    isPageOpen('ImageEdition')
      ? { screen: 'ReviewAndPublish' }
      : { state: { index: steps.length - 1, routes: steps.map((name) => ({ name })) } },
  );
