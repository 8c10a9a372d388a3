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

/** Leads back to the review of the draft. Its steps lie below, as if she had never left. */
export const openReview = () =>
  navigate(
    'Sell',
    isPageOpen('ImageEdition')
      ? { screen: 'ReviewAndPublish' }
      : { state: { index: steps.length - 1, routes: steps.map((name) => ({ name })) } },
  );
