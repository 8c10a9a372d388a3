/*
 * Checks the numbers that reach `save`: the part to cut, the target size and the quality. Opening
 * a photo is mocked, while the calculations and the queue that opens one photo at a time are the
 * real ones.
 */
import { openPhoto } from './photo';
import type { OpenPhoto } from './photo.types';
import { imageCompressor, resizeImage } from './resizeImage';

// Jest can't decode photos. The journey "phone" resizes a real one.
jest.mock('./photo');
const opened = jest.mocked(openPhoto);

/**
 * Returns the size it was asked for, so the result of `resizeImage` shows the calculated size.
 */
const save = jest.fn<ReturnType<OpenPhoto['save']>, Parameters<OpenPhoto['save']>>(async (_, size) => ({
  ...size,
  uri: 'saved',
  type: 'image/jpeg',
  size: 1,
}));
/**
 * The default of 500,000 bytes is below the limit for heavy photos, so the quality stays at 100
 * unless a test says otherwise.
 */
const photo = (width: number, height: number, bytes = 500_000): OpenPhoto => ({
  width,
  height,
  save,
  weigh: async () => bytes,
  close: jest.fn(),
});
beforeEach(() => save.mockClear());

// Each row has the photo's size, the cut as x, y, width and height, and the saved size. For 1200 x
// 1600, the width is below 1600 * 0.8 = 1280, so it is kept; the height becomes 1200 / 0.8 = 1500,
// and (1600 - 1500) / 2 = 50 is cut off at the top.
test.each([
  ['portrait: top and bottom are cut off', [1200, 1600], [0, 50, 1200, 1500], [800, 1000]],
  ['landscape: the sides are cut off', [2000, 1500], [400, 0, 1200, 1500], [800, 1000]],
  ['small: not enlarged', [600, 750], [0, 0, 600, 750], [600, 750]],
  ['square', [900, 900], [90, 0, 720, 900], [720, 900]],
  ['one pixel too many', [801, 1001], [0, 0, 801, 1001], [800, 1000]],
])('a photo gets the shape of the catalogue (%s)', async (_, [width, height], [x, y, ...part], [w, h]) => {
  opened.mockResolvedValue(photo(width!, height!));
  const image = { uri: 'picked', original: 'first', width: width!, height: height!, error: false };
  await expect(resizeImage(image)).resolves.toEqual({ ...image, edited: 'saved', width: w, height: h });
  expect(opened).toHaveBeenLastCalledWith('picked');
  expect(save).toHaveBeenCalledWith({ x, y, width: part[0], height: part[1] }, { width: w, height: h }, 100);
});

test('heavy photos lose quality', async () => {
  // All photos are 2000 high: a width of 1600 gives 3,200,000 pixels, so the bytes decide, while
  // 2000 reaches the limit of 4,000,000.
  for (const [width, bytes, quality, wanted] of [
    [1600, 999_999, undefined, 100],
    [1600, 1_000_000, undefined, 50],
    [1600, 1_000_000, 70, 70],
    // A photo with so many pixels counts as heavy whatever it weighs.
    [2000, 1, undefined, 50],
  ] as const) {
    opened.mockResolvedValue(photo(width, 2000, bytes));
    await resizeImage({ uri: 'picked', edited: 'cut' }, quality);
    expect(opened).toHaveBeenLastCalledWith('cut');
    expect(save.mock.lastCall?.[2]).toBe(wanted);
  }
});

// Both sides are limited to 1600, and the stricter scale wins: 1600 / 4000 = 0.4 turns 3000 x 4000
// into 1200 x 1600.
test('a profile picture is made smaller as a whole', async () => {
  opened.mockResolvedValue(photo(3000, 4000));
  await imageCompressor.createCustomCompressedImage('picked', 3000, 4000, 0.7);
  expect(save).toHaveBeenCalledWith(
    expect.objectContaining({ width: 3000 }),
    { width: 1200, height: 1600 },
    70,
  );
});

// The second call is queued before the first has failed, so it succeeds only if the queue survives
// a rejection.
test('a file that is no photo is refused, and holds up no other', async () => {
  opened.mockRejectedValueOnce(new Error('no photo'));
  const broken = resizeImage({ uri: 'text' });
  opened.mockResolvedValue(photo(800, 1000));
  const next = resizeImage({ uri: 'picked' });
  await expect(broken).rejects.toThrow('no photo');
  await expect(next).resolves.toMatchObject({ edited: 'saved' });
});
