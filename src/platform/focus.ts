/** Phones mark what the keyboard is on by themselves. */
export const useFocusRing: (color: string) => void = () => undefined;
