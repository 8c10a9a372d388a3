/*
 * Checks how far the quality is lowered, and that every rejected attempt is dropped.
 */
import { encodeLight } from './lightPhoto';

/** Each step of quality adds 1 KB. */
const encode = async (quality: number) => ({ quality, size: quality * 1000 });

test.each([
  ['heavier than before', 75_000, 100, 70],
  ['already light', 200_000, 100, 100],
  ['never light enough', 10, 90, 60],
  ['already of a low quality', 10, 50, 50],
])('a photo that would be %s is saved with the right quality', async (_, before, quality, wanted) => {
  const drop = jest.fn();
  await expect(encodeLight(before, quality, encode, drop)).resolves.toMatchObject({ quality: wanted });
  // From 100 to 70 in steps of 10, the attempts at 100, 90 and 80 are dropped: 3 calls.
  expect(drop).toHaveBeenCalledTimes(Math.ceil((quality - wanted) / 10));
});
