/*
 * Checks the texts about price, promotion, description and views that a buyer reads. Most cases
 * are rows of a table: `sold` builds a product from three prices and a promotion, the component is
 * rendered at the fixed moment `at`, and its texts are compared. Just one test opens the
 * information about a promotion and follows its link.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ProductRecord } from '~/base/records/product';
import type { PromotionRecord } from '~/base/records/promotion';
import { openUrl } from '~/platform/openUrl';
import { ProductDescription } from './ProductDescription';
import { ProductPriceBlock } from './ProductPriceBlock';
import { ProductPromotionBanner } from './ProductPromotionBanner';
import { ProductViewCount } from './ProductViewCount';

// Replaced, so that pressing the link records the address instead of opening it.
jest.mock('~/platform/openUrl', () => ({ openUrl: jest.fn() }));

/**
 * Fixed, so that the results don't depend on the day of the run. The default end of a promotion in
 * `sold` is five days later.
 */
const at = Date.parse('2027-03-04T10:00:00-03:00');

type Prices = [original: number, selling: number, final: number];

function sold(
  [original_price, selling_price, final_price]: Prices,
  type?: string,
  role = 'ROLE_PREMIUM',
  date_end = '2027-03-09T23:05:00-03:00',
) {
  const promotion = type && { id: 1, type, date_end };
  const user = { roles: [role], promotion: promotion as PromotionRecord | undefined };
  // Holds just the fields these tests need, hence the cast through `unknown`.
  return { original_price, selling_price, final_price, offers: [], user } as unknown as ProductRecord;
}

const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

/**
 * JSX splits a text such as `$` and its amount into several children. They are flattened and
 * joined, so that each text on the screen gives one string.
 */
const textsOf = (element: React.JSX.Element) => {
  render(element);
  return screen.queryAllByText(/./).map(({ props }) => [props.children].flat(9).join(''));
};

// A percentage is taken off the selling price, and "OFF" is measured from the original one: 8000
// less 20% is 6400, which is 36% below 10000. It wins even over a lower offer of 5000. For new
// goods the percentage appears only if the selling price is below the original: 6000 instead of
// 9000 gives 33%.
test.each<[string, ProductRecord, string]>([
  ['a percentage', sold([10000, 8000, 8000], 'TWENTY_PERCENT'), '$10.000 $8.000 $6.400 36% OFF'],
  ['an accepted offer', sold([10000, 8000, 7000]), '$10.000 $8.000 $7.000 30% OFF'],
  ['an offer and a percentage', sold([10000, 8000, 5000], 'TWENTY_PERCENT'), '$10.000 $8.000 $6.400 36% OFF'],
  ['two reductions', sold([49500, 29000, 29000], 'FORTY_PERCENT'), '$49.500 $29.000 $17.400 65% OFF'],
  ['a gift leaves the price', sold([10000, 8000, 8000], 'TWO_FOR_ONE'), '$10.000 $8.000 20% OFF'],
  ['an unknown promotion', sold([10000, 8000, 8000], 'NEW_KIND'), '$10.000 $8.000 20% OFF'],
  ['never lowered', sold([8000, 8000, 8000]), '$8.000'],
  ['never lowered, in promotion', sold([8000, 8000, 8000], 'FORTY_PERCENT'), '$8.000 $4.800 40% OFF'],
  ['new goods', sold([8000, 8000, 8000], 'FORTY_PERCENT', 'ROLE_SHOWROOM'), '$8.000 $4.800'],
  ['lowered new goods', sold([9000, 6000, 6000], undefined, 'ROLE_SHOWROOM'), '$9.000 $6.000 33% OFF'],
  ['no original price', sold([0, 8000.5, 8000.5]), '$8.000,50'],
])('prices: %s', (_, product, texts) => {
  expect(textsOf(<ProductPriceBlock product={product} at={at} />).join(' ')).toBe(texts);
});

/**
 * `day` has to be a single digit, because the 0 before it is fixed.
 */
const offer = (status: string, day: number) => ({ status, date_edited: `2027-03-0${day}T10:00:00-03:00` });

// The pending offer comes first in its list on purpose. If the status were ignored, its date would
// give 3/3 instead of 5/3.
test.each<[string, object, string | null]>([
  ['a percentage', sold([9, 8, 8], 'THIRTY_PERCENT'), '30% off adicional hasta el 9/3 a las 23:05'],
  ['a gift', sold([9, 8, 8], 'THREE_FOR_TWO'), '3x2 hasta el 9/3 a las 23:05'],
  ['an unknown promotion', sold([9, 8, 8], 'NEW_KIND'), null],
  [
    'a percentage replaces an offer',
    sold([9, 8, 7], 'FORTY_PERCENT'),
    '40% off adicional hasta el 9/3 a las 23:05',
  ],
  ['a percentage that has ended', sold([9, 8, 8], 'FORTY_PERCENT', undefined, '2027-03-04'), null],
  ['nothing', sold([9, 8, 8]), null],
  [
    'an accepted offer holds for two days',
    { ...sold([9, 8, 7], 'THREE_FOR_TWO'), offers: [offer('STATUS_PENDING', 1), offer('STATUS_LIVE', 3)] },
    'En oferta hasta el 5/3',
  ],
  ['a lower price without its offer', sold([9, 8, 7]), 'En oferta'],
])('banner: %s', (_, product, text) => {
  render(<ProductPromotionBanner product={product as ProductRecord} at={at} />);
  // Not even an empty strip may remain, since it would show its colour and margin.
  if (text === null) expect(screen.toJSON()).toBeNull();
  else screen.getByText(text);
});

test('the banner explains the promotion; a free shipping leads to the help centre', async () => {
  render(<ProductPromotionBanner product={sold([9, 8, 8], 'FREE_SHIPPING')} at={at} />);
  await press('Sobre esta promoción');
  await press(/acá/);
  expect(openUrl).toHaveBeenCalledWith(expect.stringMatching(/\/hc\/es\/articles\/360060660532-/));
  await press('OK');
  expect(screen.queryByText('Importante!')).toBeNull();

  // The same banner with another type now has to show the general text instead of the link.
  screen.rerender(<ProductPromotionBanner product={sold([9, 8, 8], 'TWO_FOR_ONE')} at={at} />);
  await press('Sobre esta promoción');
  screen.getByText('Esta promoción se aplica automáticamente al momento de realizar la compra');
});

// The limit is 20 characters. The text with emojis has exactly 20, though its `length` is 27, so
// it is shown whole. The first case is cut at the line break, well before the limit.
test.each([
  ['Remera\r\nde algodón, talle grande', 'Remera ...'],
  ['Remera de algodón, talle grande', 'Remera de algodón, t ...'],
  ['Para fiesta: 👗👗👗👗👗👗👗', null],
  ['12345678901234567890', null],
])('the description %j starts with %j', async (description, start) => {
  render(<ProductDescription product={{ description } as ProductRecord} />);
  if (start !== null) {
    screen.getByText(start);
    await press('Ver más');
  }
  // Holds for short texts at once and for long ones after the press: the whole text is there, and
  // the button is gone.
  expect(screen.getByText(/./).props.children).toBe(description);
  expect(screen.queryByRole('button')).toBeNull();
});

// No views count as one, because the reader is looking at the product.
test.each([
  [0, '1 vio este producto'],
  [2, '2 vieron este producto'],
  [1500, '1.5k vieron este producto'],
])('%d views', (views, text) => {
  render(<ProductViewCount product={{ views } as ProductRecord} />);
  screen.getByText(text);
});
