import type { TextInputProps } from 'react-native';

/** The events of a text input, raised as a phone raises them. */
export type InputEvents = (props: TextInputProps) => TextInputProps;

/** Whether the user is writing in some field, so that the focus must stay where it is. */
export type IsWriting = () => boolean;

/** For a button that is pressed while the user writes, or what stands around it: the field keeps the focus. */
export type KeepsFocus = object;
