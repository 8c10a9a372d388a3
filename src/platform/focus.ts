import type { FocusEvent } from 'react-native';

/** Phones mark what the keyboard is on, and press it, by themselves. */
export const useKeyboardFocus: (color: string) => void = () => undefined;

/** A touch focuses nothing but text fields. */
export const isByKeyboard: (focus: FocusEvent) => boolean = () => true;
