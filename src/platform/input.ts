import { Platform, type KeyboardTypeOptions } from 'react-native';
import type { InputEvents } from './input.types';

export const inputEvents: InputEvents = (props) => props;

/** A keyboard that suggests nothing. */
export const plainKeyboard: KeyboardTypeOptions =
  Platform.OS === 'ios' ? 'ascii-capable' : 'visible-password';
