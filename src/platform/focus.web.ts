import { useEffect } from 'react';

/** Marks what the keyboard is on, on light and on dark ground. In a text field the cursor does it. */
export const useFocusRing = (color: string): void =>
  useEffect(() => {
    if (!globalThis.document) return;
    const style = document.createElement('style');
    style.textContent = `
      :focus-visible { outline: 2px solid ${color}; outline-offset: 2px; box-shadow: 0 0 0 2px white; }
      input:focus-visible, textarea:focus-visible { outline: none; box-shadow: none; }`;
    document.head.append(style);
    return () => style.remove();
  }, [color]);
