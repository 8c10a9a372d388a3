/*
 * Checks that a message passes only with a known type and a positive whole id, and that broken
 * JSON or null gives undefined without throwing.
 */
import { readSiteMessage } from './siteMessage';

test.each([
  ['{"type":"cart-add","item":"12"}', { type: 'cart-add', productId: 12 }],
  ['{"type":"checkout","item":12}', { type: 'checkout', productId: 12 }],
  ['{"type":"like","item":"12"}', undefined],
  ['{"type":"cart-add","item":"12/../../users"}', undefined],
  ['{"type":"cart-add"}', undefined],
  ['null', undefined],
  ['hola', undefined],
])('the live page says %s', (text, message) => {
  expect(readSiteMessage(text)).toEqual(message);
});
