import type { Page } from '@playwright/test';
import { hardToPress } from './hardToPress';
import { expect } from './index';

/** Finds only visible elements, and of several the newest, because earlier pages stay in the document. */
export const on = (page: Page) => {
  const seen = { visible: true };
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter(seen);
  const press = (name: string | RegExp) => button(name).last().click();
  const at = (title: string) =>
    expect(page.getByRole('heading', { name: title, exact: true }).filter(seen).last()).toBeVisible();
  const text = (words: string | RegExp) => page.getByText(words, { exact: true }).filter(seen);
  const field = (label: string) => page.getByLabel(label, { exact: true }).filter(seen);
  /**
   * Expects that everything on this page is easy to press. On the last page of a journey this is checked by
   * itself.
   */
  const easy = async () => expect(await page.evaluate(hardToPress)).toEqual([]);
  return { seen, button, press, at, text, field, easy };
};
