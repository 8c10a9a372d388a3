import { useState, type RefObject } from 'react';
import { Dimensions, type View } from 'react-native';

export interface PopUpState {
  visible: boolean;
  place: { left: number; top: number; width: number };
  open(): void;
  close(): void;
}

/** Opens a pop-up over its field. `topOf` computes its top from the top of the field and the height of the window. */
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
      // Not after measuring: a browser opens its keyboard only if the search field gets the focus during the press.
      setVisible(true);
      field.current?.measureInWindow((left, top, width) =>
        setPlace({ left, top: topOf(top, Dimensions.get('window').height), width }),
      );
    },
    close: () => setVisible(false),
  };
}
