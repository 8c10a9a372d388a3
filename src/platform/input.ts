import type { InputEvents } from './input.types';

export const inputEvents: InputEvents = (props) => props;
