import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Reactions {
  horizontal: boolean;
  /** The distance between two places of rest. */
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

/** Moves on to the nearest place of rest; false when the area rests on it already. */
function snap(area: HTMLElement, step: number): boolean {
  const wanted = Math.round(area.scrollLeft / step) * step;
  const left = Math.min(wanted, area.scrollWidth - area.clientWidth);
  if (Math.abs(left - area.scrollLeft) < 2) return false;
  area.scroll({ left, behavior: 'smooth' });
  return true;
}

/** Tells when the user starts to scroll, by whatever means, and when any scroll has come to rest. */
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
    // A list that is shorter than its window cannot move, but the user wanted more of it.
    if (!reactions().horizontal && (held || type === 'wheel')) move();
  };
  const release = () => {
    held = false;
    if (moving) move();
  };
  /** What was pressed may scroll the area later: that is not the user. */
  const click = () => {
    if (!moving) byUser = false;
  };

  // A hidden list counts as scrolled to its start. Back in view it tells where it stands: it draws only what is there.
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
