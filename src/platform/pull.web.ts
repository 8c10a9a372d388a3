/** How far the user has to pull a list to refresh it. */
export const fullPull = 60;

/**
 * Reports how far the user pulls a list down while it is at its top, with a finger or with the mouse wheel.
 * Returns the function that unsubscribes.
 */
export function watchPull(
  area: HTMLElement,
  pulled: (distance: number) => void,
  released: (distance: number) => void,
): () => void {
  let from: Touch | undefined;
  let distance = 0;
  const atTop = () => area.scrollTop <= 0;

  const start = ({ touches }: TouchEvent) => {
    from = atTop() && touches.length === 1 ? touches[0] : undefined;
    distance = 0;
  };
  const move = ({ touches }: TouchEvent) => {
    const touch = touches[0];
    if (!from || !touch) return;
    const down = touch.clientY - from.clientY;
    // If the first movement doesn't go down, the user is scrolling or swiping, not pulling.
    if (!distance && down <= Math.abs(touch.clientX - from.clientX)) from = undefined;
    else pulled((distance = Math.min(Math.max(down / 2, 1), fullPull)));
  };
  const end = () => {
    if (from && distance) released(distance);
    from = undefined;
  };
  const wheel = ({ deltaY }: WheelEvent) => pulled(atTop() && deltaY < 0 ? fullPull : 0);

  const before = area.style.overscrollBehaviorY;
  // Otherwise pulling down makes the browser reload the page.
  area.style.overscrollBehaviorY = 'contain';
  const options = { passive: true };
  area.addEventListener('touchstart', start, options);
  area.addEventListener('touchmove', move, options);
  area.addEventListener('touchend', end, options);
  area.addEventListener('touchcancel', end, options);
  area.addEventListener('wheel', wheel, options);
  return () => {
    area.style.overscrollBehaviorY = before;
    area.removeEventListener('touchstart', start);
    area.removeEventListener('touchmove', move);
    area.removeEventListener('touchend', end);
    area.removeEventListener('touchcancel', end);
    area.removeEventListener('wheel', wheel);
  };
}
