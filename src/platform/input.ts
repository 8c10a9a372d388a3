import { Platform, TextInput, type KeyboardTypeOptions } from 'react-native';
import type { InputEvents, IsWriting, KeepsFocus } from './input.types';

export const inputEvents: InputEvents = (props) => props;

/** A keyboard without suggestions. */
export const plainKeyboard: KeyboardTypeOptions =
  Platform.OS === 'ios' ? 'ascii-capable' : 'visible-password';

export const isWriting: IsWriting = () => Boolean(TextInput.State.currentlyFocusedInput());

/** Nothing to do: on a phone pressing a button doesn't take the focus from a text field. */
export const keepsFocus: KeepsFocus = {};
