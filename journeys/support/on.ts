import type { Page } from '@playwright/test';
import { hardToPress } from './hardToPress';
import { expect } from './index';

/** What is seen of a page that keeps earlier ones in the document: the newest of each. */
export const on = (page: Page) => {
  const seen = { visible: true };
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter(seen);
  const press = (name: string | RegExp) => button(name).last().click();
  const at = (title: string) =>
    expect(page.getByRole('heading', { name: title, exact: true }).filter(seen).last()).toBeVisible();
  const field = (label: string) => page.getByLabel(label, { exact: true }).filter(seen);
  /** Everything that can be pressed has a name and room for a finger, as on the page where the journey ends. */
  const easy = async () => expect(await page.evaluate(hardToPress)).toEqual([]);
  return { seen, button, press, at, field, easy };
};
