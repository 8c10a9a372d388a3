/*
 * Flattens each form to lines of field, file name and URI, so one comparison covers which photos
 * are sent, their order and their fields.
 */
import { imagesForm, publishForm, type Listing } from './forms';

/** Describes each file of a form: its field, its name and its photo. */
const files = (form: ReturnType<typeof imagesForm>) =>
  form.flatMap(([part, value]) =>
    value && typeof value === 'object' ? [`${part} ${value.name} ${value.uri}`] : [],
  );

// Of the six photos after the first, `slice(0, 5)` keeps taken-2 to taken-6, so taken-7 is
// dropped.
test('a new listing has at most six photos, and only the first one is sent as it was edited', () => {
  const images = [1, 2, 3, 4, 5, 6, 7].map((n) => ({ original: `taken-${n}`, edited: `edited-${n}` }));
  expect(files(publishForm({ images, tags: [] } as unknown as Listing))).toEqual([
    'mainImage mainImage.jpg edited-1',
    'secondaryImage[] secondaryImage-0.jpg taken-2',
    'secondaryImage[] secondaryImage-1.jpg taken-3',
    'secondaryImage[] secondaryImage-2.jpg taken-4',
    'secondaryImage[] secondaryImage-3.jpg taken-5',
    'secondaryImage[] secondaryImage-4.jpg taken-6',
  ]);
});

// Index 0 gives `mainImage`, index 5 gives `secondaryImage5`, and g at index 6 is cut off.
test('rearranged photos are sent in the fields of their new places', () => {
  expect(files(imagesForm(['c', 'a', 'b', 'd', 'e', 'f', 'g'], '1.jpg'))).toEqual([
    'mainImage 1.jpg c',
    'secondaryImage1 1.jpg a',
    'secondaryImage2 1.jpg b',
    'secondaryImage3 1.jpg d',
    'secondaryImage4 1.jpg e',
    'secondaryImage5 1.jpg f',
  ]);
});
