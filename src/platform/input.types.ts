import type { TextInputProps } from 'react-native';

/** The events of a text input, raised as a phone raises them. */
export type InputEvents = (props: TextInputProps) => TextInputProps;
