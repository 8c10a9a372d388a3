import { useEffect } from 'react';
import type { FocusEvent } from 'react-native';

/** Elements that the space bar should press. Buttons already get this from React Native Web. */
const pressable = '[role=checkbox], [role=radio], [role=switch], [role=tab]';

function pressWithSpace(event: KeyboardEvent) {
  const focused = event.target as HTMLElement;
  if (event.key !== ' ' || !focused.matches(pressable)) return;
  // Otherwise the space bar also scrolls the page.
  event.preventDefault();
  if (!event.repeat) focused.click();
}

/** The elements that have lost the focus since the last touch or click, the latest last. */
let left: HTMLElement[] = [];
const leave = ({ target }: Event) => {
  if (target instanceof HTMLElement) left = [...left.slice(-9), target];
};
/** Enter and the space bar cause a click event too, but with a `detail` of 0. */
const forget = ({ detail }: MouseEvent) => {
  if (detail > 0) left = [];
};

/**
 * The focused element, and before it those that had the focus earlier. A dialog that closes gives the focus
 * back to the last of them that still exists: the button that opened the dialog may be gone.
 */
export const keyboardTrail = (): HTMLElement[] => {
  const { activeElement } = document;
  return activeElement instanceof HTMLElement && activeElement !== document.body
    ? [...left, activeElement]
    : left;
};

/**
 * Outlines the focused element for users of a keyboard, so that it shows on light and on dark backgrounds. Text
 * fields have their cursor instead.
 */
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

/** A touch or a click gives the focus to a button too, but without `:focus-visible`. */
export const isByKeyboard = ({ target }: FocusEvent): boolean =>
  (target as unknown as Element).matches(':focus-visible');

/** Returns the function that gives the focus back to the element that has it now, or had it before that. */
export const keepFocus = (): (() => void) => {
  const before = globalThis.document ? keyboardTrail() : [];
  const take = (place: HTMLElement) => {
    place.focus();
    return document.activeElement === place;
  };
  return () => void before.findLast(take);
};
