/*
 * Looks up labels by code, directly and through the cart's table of promotions, and expects an
 * empty string for whatever a table lacks.
 */
import { labelOf } from './labelOf';
import { MONTHS } from './months';
import { orderConstants } from './orders';
import { promoTypeLabels, promotionTranslate } from './promotions';

test('codes that a table lacks show nothing', () => {
  expect(labelOf(orderConstants.STATUS, 'STATUS_SENDING')).toBe('En proceso - Enviando');
  expect(labelOf(MONTHS, 9)).toBe('Septiembre');
  // "constructor" exists on every plain object by inheritance, so it proves that only a table's
  // own keys count.
  for (const code of ['STATUS_NEW', 'constructor', '', null, undefined]) {
    expect(labelOf(orderConstants.STATUS, code)).toBe('');
  }
});

test('the cart and the filters name promotions differently', () => {
  expect(promoTypeLabels.FORTY_PERCENT).toBe('40% extra');
  expect(promotionTranslate({ type: 'FORTY_PERCENT' })).toBe('40% Off');
  expect(promotionTranslate({ type: 'THREE_FOR_TWO' })).toBe('3x2');
  expect(promotionTranslate({ type: 'FIVE_FOR_ONE' })).toBe('');
  expect(promotionTranslate(null)).toBe('');
});
