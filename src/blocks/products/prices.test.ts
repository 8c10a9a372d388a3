/*
 * Checks which prices a product shows under each kind of promotion, and that its badge depends on
 * the promotion's end date. Both are computed from plain product objects, so nothing is rendered.
 */
import type { PromotionType } from '~/base/labels/promotions';
import type { ProductRecord } from '~/base/records/product';
import { pricesOf } from './prices';
import { badgeOf } from './promotions';

// Each row gives the original, selling and final price, the promotion, and then the expected
// `before`, `now` and `lowered`. The percentage is taken from the selling price: 7999 less 20
// percent is 6399.2, with the cents kept.
test.each<[string, number[], PromotionType | null, number[], number, boolean]>([
  ['less than the original price', [900, 700, 700], null, [900], 700, false],
  ['a percentage wins over an offer', [0, 8000, 5000], 'TWENTY_PERCENT', [8000], 6400, true],
  ['an offer wins over 2x1', [0, 8000, 5000], 'TWO_FOR_ONE', [8000], 5000, true],
  ['a percentage, to the cent', [0, 7999, 7999], 'TWENTY_PERCENT', [7999], 6399.2, true],
  ['two equal earlier prices are shown once', [1000, 1000, 800], null, [1000], 800, true],
  ['a promotion such as 2x1 leaves the price', [0, 1000, 1000], 'TWO_FOR_ONE', [], 1000, false],
  ['an earlier price that still holds is not shown', [1000, 1000, 1000], null, [], 1000, false],
])('%s', (_, [original = 0, selling = 0, final = 0], type, before, now, lowered) => {
  const user = { id: 1, promotion: type && { id: 1, type, date_start: '', date_end: '' } };
  const product = { original_price: original, selling_price: selling, final_price: final, user };
  expect(pricesOf(product)).toEqual({ before, now, lowered });
});

test('the badge disappears with the promotion', () => {
  // The two promotions differ only in their end, one far ahead and one past. For the past one
  // `badgeOf` gives undefined, and the card then draws no corner picture.
  const badges = ['2999-01-01', '2020-01-01'].map((date_end) => {
    const promotion = { id: 1, type: 'TWENTY_PERCENT', date_start: '', date_end };
    return badgeOf({ selling_price: 9, final_price: 9, user: { id: 1, promotion } } as ProductRecord);
  });
  expect(badges).toEqual([expect.any(String), undefined]);
});
