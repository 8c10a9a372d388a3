import { createContext } from 'react';

/** Whatever lies around already keeps clear of the keyboard: nothing inside has to make room for it once more. */
export const KeyboardRoom = createContext(false);
