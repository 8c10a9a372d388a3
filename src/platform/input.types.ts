import type { TextInputProps } from 'react-native';

/** Adapts the props of a text input, so that a browser calls its event handlers as a phone does. */
export type InputEvents = (props: TextInputProps) => TextInputProps;

/** Whether the user is writing in a text field, so that the app mustn't move the focus. */
export type IsWriting = () => boolean;

/** Props for a button, or for a view around it, so that pressing it doesn't take the focus from a text field. */
export type KeepsFocus = object;
