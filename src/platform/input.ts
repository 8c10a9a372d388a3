import { Platform, TextInput, type KeyboardTypeOptions } from 'react-native';
import type { InputEvents, IsWriting, KeepsFocus } from './input.types';

export const inputEvents: InputEvents = (props) => props;

/** A keyboard that suggests nothing. */
export const plainKeyboard: KeyboardTypeOptions =
  Platform.OS === 'ios' ? 'ascii-capable' : 'visible-password';

export const isWriting: IsWriting = () => Boolean(TextInput.State.currentlyFocusedInput());

/** Phones do so by themselves. */
export const keepsFocus: KeepsFocus = {};
