import { useState, type RefObject } from 'react';
import { Dimensions, type View } from 'react-native';

export interface PopUpState {
  visible: boolean;
  place: { left: number; top: number; width: number };
  open(): void;
  close(): void;
}

/** Lays a pop-up over its field. `topOf` tells where it begins: the field's top and the window's height decide. */
export function usePopUp(
  field: RefObject<View | null>,
  topOf: (fieldTop: number, windowHeight: number) => number,
): PopUpState {
  const [visible, setVisible] = useState(false);
  const [place, setPlace] = useState({ left: 0, top: 0, width: 0 });
  return {
    visible,
    place,
    open() {
      // At once: a browser opens its keyboard only during the touch.
      setVisible(true);
      field.current?.measureInWindow((left, top, width) =>
        setPlace({ left, top: topOf(top, Dimensions.get('window').height), width }),
      );
    },
    close: () => setVisible(false),
  };
}
