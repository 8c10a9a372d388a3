import type { FirstMoment } from './firstMoment.types';
import { touched } from './modalTurn';
import { isStray } from './strayTap';

let came = 0;
let last = { x: 0, y: 0, time: 0 };

export const firstMoment: FirstMoment = {
  begin() {
    came = Date.now();
  },
  frame: {
    // Every touch asks here first, also one in a dialog. What is taken here reaches nothing else.
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }) {
      touched();
      const before = last;
      last = { x: pageX, y: pageY, time: Date.now() };
      return isStray(last, before, came);
    },
  },
};
