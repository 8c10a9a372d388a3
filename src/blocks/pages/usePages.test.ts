/*
 * Drives `usePages` through a hand-operated server: `ask` records its arguments and leaves each
 * promise open until `answer` settles the oldest one. The tests play the list's owner as well,
 * passing `held` and `isKept` as props the way a screen would. They then compare the page numbers
 * and row counts that were requested, together with the state that the hook returns.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Asked } from '~/state/core/ask';
import { usePages } from './usePages';

type Answer = Asked<number[]>;

/** A list with ten rows on each page. The responses arrive when the test calls `answer`. */
function start(initialProps: { held: number; isKept?: boolean } = { held: 0 }) {
  const waiting: ((answer: Answer) => void)[] = [];
  // The parameters are unused, but they give `mock.calls` the tuple type that `asked` and `rows`
  // take apart.
  const ask = jest.fn(
    (_page: number, _append: boolean, _rows: number) => new Promise<Answer>((come) => waiting.push(come)),
  );
  const hasMore = ({ body }: Answer, rows: number) => body?.length === rows;
  const { result, rerender } = renderHook(
    (list: { held: number; isKept?: boolean }) => usePages({ ask, hasMore, size: 10, ...list }),
    { initialProps },
  );
  /** Answers the oldest open request with so many rows, or with a failure. The list then holds `held` rows. */
  const answer = async (rows: number | 'failure', held: number, isKept?: boolean) => {
    // The rows must be in `held` before the response settles, because the hook notes the list's
    // length right after a successful load. Rerendering replaces both props, so a kept list has to
    // pass `isKept` again each time, or the hook would take it as lost.
    rerender({ held, isKept });
    const body = rows === 'failure' ? undefined : Array<number>(rows).fill(0);
    // An empty array is truthy, so 0 rows would be an empty page and not a failure.
    await act(async () => waiting.shift()!(body ? { body } : { meta: {} }));
  };
  // `void` keeps `act` from waiting for the request, which settles only in a later `answer`.
  const more = () => act(async () => void result.current.more());
  const asked = () => ask.mock.calls.map(([page]) => page);
  const rows = () => ask.mock.calls.map(([, , wanted]) => wanted);
  return { pages: result, rerender, answer, more, asked, rows };
}

test('pages are requested in order until one is not full, and a page that failed is requested again', async () => {
  const { pages, answer, more, asked } = start();
  expect(pages.current.running).toBe('opening');
  // Page 1 is still open, so this call requests nothing.
  await more();
  await answer(10, 10);
  await more();
  await answer('failure', 10);
  expect(pages.current).toMatchObject({ running: null, failed: true, moreFailed: true });
  await more();
  await answer(4, 14);
  await more();
  expect(asked()).toEqual([1, 2, 2]);
  expect(pages.current).toMatchObject({ running: null, failed: false });
});

test('after rows were removed from the list, the next request leaves out no row', async () => {
  const { answer, more, asked, rerender } = start();
  await answer(10, 10);
  await more();
  // One of these rows was in the list already.
  await answer(10, 19);
  await more();
  await answer(10, 29);
  // Three full pages make 30 places on the server, and two rows are gone: floor((30 - 2) / 10) + 1
  // is page 3 again. The duplicate before doesn't count as a removal, because the length noted
  // after that page was already 19.
  rerender({ held: 27 });
  await more();
  expect(asked()).toEqual([1, 2, 3, 3]);
});

test('after a refresh the response to an earlier request is ignored', async () => {
  const { pages, answer, asked, more } = start();
  await answer(10, 10);
  await more();
  await act(async () => void pages.current.refresh());
  // This settles the request for page 2, which is older than the refresh.
  await answer('failure', 10);
  expect(pages.current).toMatchObject({ running: 'refreshing', failed: false });
  await answer(3, 3);
  await more();
  expect(asked()).toEqual([1, 2, 1]);
});

test('renew loads all present rows again, and the next page continues after them', async () => {
  const { pages, answer, more, asked, rows } = start({ held: 30, isKept: true });
  await act(async () => void pages.current.renew());
  expect(pages.current.running).toBeNull();
  await answer(30, 30, true);
  await more();
  await answer(10, 40, true);
  // The 30 rows that came as one page count as pages 1 to 3, so the next request is page 4 with
  // the usual 10 rows.
  expect([asked(), rows()]).toEqual([
    [1, 4],
    [30, 10],
  ]);
});

test('a list that is still in the store continues with its next page, and is loaded again when the store has lost it', async () => {
  // With 19 rows the hook starts at page 1.9, and floor(19 / 10) + 1 requests page 2 again, so
  // that its missing row can come.
  const { pages, answer, more, asked, rerender } = start({ held: 19, isKept: true });
  expect(pages.current.running).toBeNull();
  await more();
  await answer(10, 29, true);
  rerender({ held: 0, isKept: false });
  expect(pages.current.running).toBe('opening');
  await answer('failure', 0, false);
  expect(pages.current).toMatchObject({ running: null, failed: true });
  expect(asked()).toEqual([2, 1]);
});
