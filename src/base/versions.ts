type Version = string | null | undefined;

const parts = (version: Version): number[] => (version ?? '').split('.').map((part) => parseInt(part, 10));

/** 1 when a is newer, -1 when older, else 0. With equal beginnings the longer one is newer: 2.4.0 after 2.4. */
export function versionCompare(a: Version, b: Version): number {
  const [left, right] = [parts(a), parts(b)];
  // A part that isn't a number gives NaN. `find` skips it, as it does 0.
  const first = left.map((part, i) => part - (right[i] ?? NaN)).find(Boolean);
  return Math.sign(first ?? left.length - right.length);
}
