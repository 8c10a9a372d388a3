/*
 * Checks when the lists of followed closets and followers are requested, reused or ignored. The
 * tests count requests in the sandbox, since a list that was wrongly reloaded would look the same
 * on the screen. Counts run over the whole test, so each expected number includes the earlier
 * requests.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { createLinkRouter } from '~/links/router';
import { openNew } from '~/navigation/navigation';
import { press, scrollToEnd, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, enter, open } = withScreen('Social');

/** The addresses of the requested pages. */
async function asked(list: 'followings' | 'followers') {
  const requests = await sandbox.requests(`/${list}/`);
  // Requests without a page number on the same path are not part of the visible list and are left
  // out.
  return requests.map(({ path }) => path).filter((path) => path.includes('page='));
}
const asks = (list: 'followings' | 'followers', count: number, query: string) =>
  waitFor(async () => {
    // Checks the number as well as the last address, so an additional request is noticed too.
    const pages = await asked(list);
    expect(pages).toHaveLength(count);
    expect(pages.at(-1)!.endsWith(query)).toBe(true);
  });
const touch = (role: 'radio' | 'switch', name: RegExp) => press(name, role);
const cards = () => screen.findAllByRole('button', { name: /^Vestidor de/ });

test('followed closets load page by page and are kept for the next visit, unless filtered or changed', async () => {
  await enter('popular');
  await open();
  await cards();
  await asks('followings', 1, 'page=1&pageSize=20');
  // The first page was full with 20 closets, so the end of the list asks for the second, which
  // brings the remaining 10.
  await scrollToEnd((await cards())[0]!);
  await asks('followings', 2, 'page=2&pageSize=20');
  await waitFor(() => expect(store.getState().profile.followedUsers).toHaveLength(30));

  await act(async () => createLinkRouter(store).navigate('/social/seguidoras'));
  await asks('followers', 1, 'page=1&pageSize=20');
  await touch('radio', /Siguiendo/);
  await cards();
  // Coming back to the tab mounts the list again, but the one in the store is up to date and is
  // kept.
  expect(await asked('followings')).toHaveLength(2);

  await touch('switch', /promo/);
  await asks('followings', 3, 'page=1&pageSize=20&promotion=1');
  // Until this list is there, the store counts as up to date.
  await waitFor(() => expect(store.getState().profile.socialUpdateRequired).toBe(true));
  // The filtered list has replaced the full one in the store, so a new visit must start from page
  // 1.
  await act(async () => openNew('Social'));
  await asks('followings', 4, 'page=1&pageSize=20');
  await cards();
  await act(async () => openNew('Social'));
  await cards();
  await scrollToEnd((await cards())[0]!);
  // The fifth request is for page 2, which proves that the visit before it reused page 1.
  await asks('followings', 5, 'page=2&pageSize=20');
});

test('the response for a switch that was turned back meanwhile is ignored', async () => {
  await enter('popular');
  await open();
  await cards();
  // Holds back the filtered list until sendLate, so it arrives after the unfiltered one.
  await sandbox.answer('/followings/*promotion=1', { delay: HELD });
  await touch('switch', /promo/);
  await touch('switch', /promo/);
  await asks('followings', 3, 'page=1&pageSize=20');
  await cards();
  await sandbox.sendLate();
  // There is no visible event to wait for when a response is ignored, so it gets some time to do
  // its harm before the check.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(store.getState().profile.followedUsers).toHaveLength(20);
});

test.each([
  ['Siguiendo', /Seguí vestidores/, 'followings'],
  ['Seguidoras', /Cuantas más seguidoras/, 'followers'],
])('%s: an empty list shows a tip, one that failed to load doesn’t', async (tab, tip, list) => {
  await enter('newcomer');
  // Fails the first page once; the retry then finds the empty list.
  await sandbox.answerOnce(`/${list}/*page=1*`, { status: 500 });
  await open();
  await touch('radio', RegExp(tab));
  await screen.findByText('Reintentar');
  await press('OK');
  expect(screen.queryByText(tip)).toBeNull();
  await press('Reintentar');
  await screen.findByText(tip);
  // The switch for promotions is hidden when the user follows nobody, and on the other tab.
  expect(screen.queryByRole('switch')).toBeNull();
});
