/*
 * Checks where a text is cut and when dots are added.
 */
import { elipsisString } from './texts';

test('long texts are cut between characters', () => {
  expect(elipsisString('campera', 7)).toBe('campera');
  expect(elipsisString('camperas', 7)).toBe('campera...');
  // Each emoji is two UTF-16 units, so `length` would count six here.
  expect(elipsisString('👗👠👜', 2)).toBe('👗👠...');
  expect(elipsisString(null, 2)).toBe('');
});
