import { useState, type RefObject } from 'react';
import { Animated, Dimensions, type View } from 'react-native';

interface Place {
  left: number;
  top: number;
  width: number;
}

export interface PopUpState {
  place?: Place;
  opacity: Animated.Value;
  open(): void;
  close(): void;
}

/** Lays a pop-up over its field. `topOf` tells where it begins: the field's top and the window's height decide. */
export function usePopUp(
  field: RefObject<View | null>,
  topOf: (fieldTop: number, windowHeight: number) => number,
): PopUpState {
  const [place, setPlace] = useState<Place>();
  const [opacity] = useState(() => new Animated.Value(0));
  const fade = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: 100, useNativeDriver: false });

  return {
    place,
    opacity,
    open() {
      // Drawn at once, still unseen: a browser opens its keyboard only during the touch.
      setPlace({ left: 0, top: 0, width: 0 });
      field.current?.measureInWindow((left, top, width) => {
        setPlace({ left, top: topOf(top, Dimensions.get('window').height), width });
        fade(1).start();
      });
    },
    close: () => fade(0).start(({ finished }) => finished && setPlace(undefined)),
  };
}
