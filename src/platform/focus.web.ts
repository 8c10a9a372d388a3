import { useEffect } from 'react';
import type { FocusEvent } from 'react-native';

/** What the space bar presses. Buttons answer to it already. */
const pressable = '[role=checkbox], [role=radio], [role=switch], [role=tab]';

function pressWithSpace(event: KeyboardEvent) {
  const focused = event.target as HTMLElement;
  if (event.key !== ' ' || !focused.matches(pressable)) return;
  // Else the page scrolls.
  event.preventDefault();
  if (!event.repeat) focused.click();
}

/** What the keyboard has left since the last touch or click, the latest last. */
let left: HTMLElement[] = [];
const leave = ({ target }: Event) => {
  if (target instanceof HTMLElement) left = [...left.slice(-9), target];
};
/** Enter and the space bar click too: these have no count of clicks. */
const forget = ({ detail }: MouseEvent) => {
  if (detail > 0) left = [];
};

/** What the keyboard is on, after what it was on before: a button may go as soon as it was pressed. */
export const keyboardTrail = (): HTMLElement[] => {
  const { activeElement } = document;
  return activeElement instanceof HTMLElement && activeElement !== document.body
    ? [...left, activeElement]
    : left;
};

/** Marks what the keyboard is on, on light and on dark ground. In a text field the cursor does it. */
export const useKeyboardFocus = (color: string): void =>
  useEffect(() => {
    if (!globalThis.document) return;
    const style = document.createElement('style');
    style.textContent = `
      :focus-visible { outline: 2px solid ${color}; outline-offset: 2px; box-shadow: 0 0 0 2px white; }
      input:focus-visible, textarea:focus-visible { outline: none; box-shadow: none; }`;
    document.head.append(style);
    document.addEventListener('keydown', pressWithSpace);
    document.addEventListener('focusout', leave);
    document.addEventListener('click', forget, true);
    return () => {
      style.remove();
      document.removeEventListener('keydown', pressWithSpace);
      document.removeEventListener('focusout', leave);
      document.removeEventListener('click', forget, true);
    };
  }, [color]);

/** A touch leaves the focus on what it pressed, without a mark. */
export const isByKeyboard = ({ target }: FocusEvent): boolean =>
  (target as unknown as Element).matches(':focus-visible');
