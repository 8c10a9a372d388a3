import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Reactions {
  horizontal: boolean;
  /** The distance between two positions at which the scroll can stop (`snapToInterval`). */
  step?: number;
  began: (event: ScrollEvent) => void;
  ended: (event: ScrollEvent) => void;
}

const eventOf = (area: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: area.scrollLeft, y: area.scrollTop },
      contentSize: { width: area.scrollWidth, height: area.scrollHeight },
      layoutMeasurement: { width: area.clientWidth, height: area.clientHeight },
    },
  }) as ScrollEvent;

/** Scrolls to the nearest position at which the scroll can stop. Returns false if the area is there already. */
function snap(area: HTMLElement, step: number): boolean {
  const wanted = Math.round(area.scrollLeft / step) * step;
  const left = Math.min(wanted, area.scrollWidth - area.clientWidth);
  if (Math.abs(left - area.scrollLeft) < 2) return false;
  area.scroll({ left, behavior: 'smooth' });
  return true;
}

/**
 * Reports when the user starts to scroll (by touch, wheel or keyboard), and when any scroll has ended. Returns
 * the function that unsubscribes.
 */
export function watchScroll(area: HTMLElement, reactions: () => Reactions): () => void {
  let byUser = false;
  let moving = false;
  let held = false;
  let rest: ReturnType<typeof setTimeout> | undefined;

  const end = () => {
    const { horizontal, step, ended } = reactions();
    if (held || (horizontal && step && snap(area, step))) return;
    moving = byUser = false;
    ended(eventOf(area));
  };
  const move = () => {
    if (byUser && !moving) {
      moving = true;
      reactions().began(eventOf(area));
    }
    clearTimeout(rest);
    rest = setTimeout(end, 120);
  };
  const push = ({ type }: Event) => {
    byUser = true;
    held = type === 'touchmove';
    // A list that is shorter than its area can't scroll, but the attempt must be reported: it may load the next
    // page.
    if (!reactions().horizontal && (held || type === 'wheel')) move();
  };
  const release = () => {
    held = false;
    if (moving) move();
  };
  /** A pressed button may scroll the area later, which doesn't count as a scroll by the user. */
  const click = () => {
    if (!moving) byUser = false;
  };

  // A hidden list takes its scroll position for 0. When it is visible again, a scroll event tells it the real
  // position, so that it renders the right items.
  const sight = new ResizeObserver(() => {
    if (area.scrollTop || area.scrollLeft) area.dispatchEvent(new Event('scroll'));
  });
  sight.observe(area);

  const listeners = Object.entries({
    wheel: push,
    touchmove: push,
    keydown: push,
    pointerdown: push,
    touchend: release,
    touchcancel: release,
    click,
    scroll: move,
  });
  listeners.forEach(([type, listener]) => area.addEventListener(type, listener, { passive: true }));
  return () => {
    clearTimeout(rest);
    sight.disconnect();
    listeners.forEach(([type, listener]) => area.removeEventListener(type, listener));
  };
}
