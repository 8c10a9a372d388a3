import { createContext } from 'react';

/** True inside a component that already makes room for the keyboard, so that its children don't do it again. */
export const KeyboardRoom = createContext(false);
