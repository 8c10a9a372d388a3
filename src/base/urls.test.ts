/*
 * Checks which parameters are removed from a link and what remains of it.
 */
import { removeParamFromUrl, removeUtmParams } from './urls';

// After `utm_source` goes, the next pass drops the bare "?"; `al_applink_data` goes last, so its
// "?" stays.
test.each([
  ['a?utm_source=x', 'a'],
  ['a?al_applink_data=x', 'a?'],
  ['a?id=1&utm_medium=m&utm_campaign=c&q=2', 'a?id=1&q=2'],
  ['a', 'a'],
])('%p without its campaign is %p', (url, clean) => expect(removeUtmParams(url)).toBe(clean));

test('a parameter is removed only if its whole name matches', () => {
  expect(removeParamFromUrl('a?id=1&idx=2&id&id=3?id=4', 'id')).toBe('a?idx=2');
});
