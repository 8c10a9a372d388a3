/** Below this quality a photo looks bad, however light it was. */
const LOWEST = 60;

/**
 * Encodes a photo with `quality`, and again with lower ones as long as it takes more bytes than the file that it was made
 * from. A messenger sends photos of 100 KB: with the best quality they would take five times as much, and look the same.
 */
export async function encodeLight<Encoded extends { size: number }>(
  bytesBefore: number,
  quality: number,
  encode: (quality: number) => Promise<Encoded>,
  drop?: (encoded: Encoded) => void,
): Promise<Encoded> {
  const encoded = await encode(quality);
  if (encoded.size <= bytesBefore || quality <= LOWEST) return encoded;
  drop?.(encoded);
  return encodeLight(bytesBefore, Math.max(LOWEST, quality - 10), encode, drop);
}
