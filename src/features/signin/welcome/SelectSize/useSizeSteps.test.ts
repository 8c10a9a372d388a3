/*
 * Checks which titles `stepsFor` makes from the liked categories, and in which order.
 */
import type { Liked } from '../shared/liked';
import { stepsFor } from './useSizeSteps';

/**
 * The `sub_categories` key, even with an empty list, is what makes this a category.
 */
const category = (name: string): Liked => ({ id: name, name, sub_categories: [] });
/**
 * Lacks that key, so "Hombre" adds no steps in the second case.
 */
const sub = (name: string) => ({ id: name, name, sub_sub_categories: [] }) as unknown as Liked;

test.each([
  ['one group', [category('Hombre')], ['CALZADO HOMBRE', 'REMERA HOMBRE', 'JEAN HOMBRE']],
  [
    'the order is always the same',
    [category('Kids'), sub('Hombre'), category('Mujer')],
    ['CALZADO MUJER', 'REMERA MUJER', 'JEAN MUJER', 'CALZADO KIDS', 'REMERA KIDS', 'JEAN KIDS'],
  ],
  ['others have no sizes', [category('Hogar')], []],
])('%s', (_, liked, titles) => {
  expect(stepsFor(liked).map(({ title }) => title)).toEqual(titles);
});
