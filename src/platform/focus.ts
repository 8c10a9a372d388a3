/** Phones mark what the keyboard is on, and press it, by themselves. */
export const useKeyboardFocus: (color: string) => void = () => undefined;
