import type { KeyboardTypeOptions } from 'react-native';
import type { InputEvents, IsWriting, KeepsFocus } from './input.types';

/** A browser has no `onEndEditing`, so `onBlur` calls it. */
export const inputEvents: InputEvents = ({ onEndEditing, onBlur, submitBehavior, ...rest }) => ({
  ...rest,
  blurOnSubmit: submitBehavior ? submitBehavior === 'blurAndSubmit' : rest.blurOnSubmit,
  onBlur: (event) => {
    onBlur?.(event);
    // The user has only switched to another window: the field is still active, and she hasn't finished editing.
    const current: unknown = globalThis.document?.activeElement;
    if (current && current === event.target) return;
    onEndEditing?.(event as unknown as Parameters<NonNullable<typeof onEndEditing>>[0]);
  },
});

/** In a browser other props of the text field switch off the suggestions. */
export const plainKeyboard: KeyboardTypeOptions = 'default';

/** Also true in a dialog, which must keep the focus too. */
export const isWriting: IsWriting = () =>
  Boolean(globalThis.document?.activeElement?.closest('input, textarea, [role=dialog]'));

export const keepsFocus = {
  onMouseDown: (event: Event) => event.preventDefault(),
} as KeepsFocus;
