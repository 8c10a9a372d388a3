/**
 * Six options fit in completely. In a longer list the last visible one is cut off, so that the
 * user sees that the list can be scrolled.
 */
export const popUpHeight = (options: number): number => (options === 6 ? 315 : 300);

/**
 * The top of the pop-up. It lies over its field, but a long list opens upwards from a field in the lower half of
 * the window. `PopUp` moves a list up that would reach beyond the window.
 */
export function popUpTop(fieldTop: number, options: number, windowHeight: number): number {
  const listHeight = options > 5 ? 255 : options * 45;
  return options > 4 && fieldTop > windowHeight / 2 ? fieldTop - listHeight : fieldTop;
}
