/** @jest-environment jsdom */
import { followPages, matchHistory, onBack } from './back.web';

/** The number of open pages, which a navigator would keep. */
let pages = 1;
const open = () => {
  pages += 1;
  matchHistory();
};
// The first page is no step back, so three open pages have a depth of 2.
followPages({ depth: () => pages - 1, back: () => void (pages -= 1) });

/**
 * History moves arrive asynchronously, and one press can cause a second move that restores an
 * entry.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));
const pressBack = async () => {
  history.back();
  await settled();
};
const entry = () => history.state?.entry ?? 0;

test('the browser’s back button closes what is open first, then leads through the pages', async () => {
  open();
  open();
  const closed: string[] = [];
  const dialog = (name: string) => {
    const ignore = onBack(() => {
      closed.push(name);
      ignore();
    });
  };
  // Two pages to leave and two dialogs make three entries, because open handlers count as one step
  // together.
  dialog('lower');
  dialog('upper');
  await settled();

  await pressBack();
  // The press led to entry 2, but the lower dialog still needs a step, so the history moved
  // forward to 3 again.
  expect([closed, pages]).toEqual([['upper'], 3]);
  await pressBack();
  expect([closed, pages]).toEqual([['upper', 'lower'], 3]);
  await pressBack();
  expect([pages, entry()]).toEqual([2, 1]);
  await pressBack();
  expect([pages, entry()]).toEqual([1, 0]);
});

test('a dialog that refuses to close also keeps the page under it open', async () => {
  const refuse = jest.fn();
  const ignore = onBack(refuse);
  await settled();
  await pressBack();
  await pressBack();
  // Each refused press went from entry 1 to 0 and was then undone.
  expect([refuse.mock.calls.length, pages, entry()]).toEqual([2, 1, 1]);
  ignore();
  await settled();
  expect(entry()).toBe(0);
});

test('Escape calls the newest handler, even from a text field that stops its key events', async () => {
  const asked = jest.fn();
  const ignore = onBack(asked);
  const field = document.body.appendChild(document.createElement('input'));
  field.addEventListener('keydown', (event) => event.stopPropagation());
  field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  // Removal takes effect at once, so the second Escape finds no handler.
  ignore();
  field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  expect(asked).toHaveBeenCalledTimes(1);
});
