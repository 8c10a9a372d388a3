import { TextInput, type FocusEvent } from 'react-native';

/** Nothing to do: phones mark the focused element for users of a keyboard, and press it, by themselves. */
export const useKeyboardFocus: (color: string) => void = () => undefined;

/** Always true: on a phone a touch gives the focus only to text fields. */
export const isByKeyboard: (focus: FocusEvent) => boolean = () => true;

/** Returns the function that gives the focus back to the text field that has it now. */
export const keepFocus = (): (() => void) => {
  const field = TextInput.State.currentlyFocusedInput();
  return () => field?.focus();
};
