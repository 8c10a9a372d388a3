/** Six options are seen at once. Of a longer list the last one is cut, to show that it goes on. */
export const popUpHeight = (options: number): number => (options === 6 ? 315 : 300);

/**
 * Where the pop-up begins: over its field, or so high that a long list opens upwards from a field in the lower
 * half. One that would leave the window is moved up when it is drawn.
 */
export function popUpTop(fieldTop: number, options: number, windowHeight: number): number {
  const listHeight = options > 5 ? 255 : options * 45;
  return options > 4 && fieldTop > windowHeight / 2 ? fieldTop - listHeight : fieldTop;
}
