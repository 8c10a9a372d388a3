import type { FirstMoment } from './firstMoment.types';
import { touched } from './modalTurn';
import { isStray } from './strayTap';

/** When the last page or dialog appeared or disappeared. */
let came = 0;
let last = { x: 0, y: 0, time: 0 };

export const firstMoment: FirstMoment = {
  begin() {
    came = Date.now();
  },
  frame: {
    // Called for every touch before any other view gets it, also for touches in a dialog. If it returns true,
    // no other view gets the touch.
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }) {
      touched();
      const before = last;
      last = { x: pageX, y: pageY, time: Date.now() };
      return isStray(last, before, came);
    },
  },
};
