import { Platform, TextInput, type KeyboardTypeOptions } from 'react-native';
import type { IsWriting, InputEvents } from './input.types';

export const inputEvents: InputEvents = (props) => props;

/** A keyboard that suggests nothing. */
export const plainKeyboard: KeyboardTypeOptions =
  Platform.OS === 'ios' ? 'ascii-capable' : 'visible-password';

export const isWriting: IsWriting = () => Boolean(TextInput.State.currentlyFocusedInput());
