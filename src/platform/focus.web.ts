import { useEffect } from 'react';

/** Marks what the keyboard is on. In a text field the cursor does it. */
export const useFocusRing = (color: string): void =>
  useEffect(() => {
    const style = document.createElement('style');
    style.textContent = `
      :focus-visible { outline: 2px solid ${color}; outline-offset: 2px; }
      input:focus-visible, textarea:focus-visible { outline: none; }`;
    document.head.append(style);
    return () => style.remove();
  }, [color]);
