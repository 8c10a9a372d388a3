/*
 * Maps route names of the selling flow to functions that load their screens. Each `require` sits
 * inside a function, so importing the map doesn't evaluate the screens' modules.
 */
import type { SellingRoutes } from '~/navigation/selling';
import type { Screens } from '~/navigation/routes';

/**
 * `satisfies` checks the entries but keeps the object's own exact type. Because of Partial, the
 * compiler doesn't report a route that has no entry here.
 */
export const sellingScreens = {
  ImageSelection: () => require('./ImageSelection'),
  ImageEdition: () => require('./ImageEdition'),
  CategorySelection: () => require('./CategorySelection'),
  SubCategorySelection: () => require('./SubCategorySelection'),
  SubSubCategorySelection: () => require('./SubSubCategorySelection'),
  BrandSelection: () => require('./BrandSelection'),
  ConditionSelection: () => require('./ConditionSelection'),
  SizeSelection: () => require('./SizeSelection'),
  TagsSelection: () => require('./TagsSelection'),
  ColorSelection: () => require('./ColorSelection'),
  WriteDescription: () => require('./WriteDescription'),
  SetPrice: () => require('./SetPrice'),
  SetStock: () => require('./SetStock'),
  ReviewAndPublish: () => require('./ReviewAndPublish'),
  Finalize: () => require('./Finalize'),
} satisfies Partial<Screens<keyof SellingRoutes>>;
