import type { KeyboardTypeOptions } from 'react-native';
import type { InputEvents, IsWriting, KeepsFocus } from './input.types';

/** A browser has no event for the end of editing. */
export const inputEvents: InputEvents = ({ onEndEditing, onBlur, submitBehavior, ...rest }) => ({
  ...rest,
  blurOnSubmit: submitBehavior ? submitBehavior === 'blurAndSubmit' : rest.blurOnSubmit,
  onBlur: (event) => {
    onBlur?.(event);
    // Another window came to the front: the field keeps its place and the text is still being written.
    const current: unknown = globalThis.document?.activeElement;
    if (current && current === event.target) return;
    onEndEditing?.(event as unknown as Parameters<NonNullable<typeof onEndEditing>>[0]);
  },
});

/** In a browser the field itself says that it wants no suggestions. */
export const plainKeyboard: KeyboardTypeOptions = 'default';

/** A dialog keeps the focus as well. */
export const isWriting: IsWriting = () =>
  Boolean(globalThis.document?.activeElement?.closest('input, textarea, [role=dialog]'));

export const keepsFocus = {
  onMouseDown: (event: Event) => event.preventDefault(),
} as KeepsFocus;
