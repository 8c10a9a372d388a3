/*
 * Checks when `useFollowedUsersSync` requests the list of followed closets and when it leaves the
 * stored one alone. Each row prepares a new store with a sign-in state, perhaps a loaded list, and
 * the server's time of the last change; then two hooks mount together and the requests are
 * counted.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { PrivateStatsRecord } from '~/base/records/account';
import { callStatus } from '~/state/auth/accountFamilies';
import { setLogin } from '~/state/auth/signInFamilies';
import { cleanProfileStatus, getAllFollowed } from '~/state/profile/families';
import { profileService } from '~/state/profile/service';
import { configureStore } from '~/state/store';
import { answerWith } from '~/testing/answers';
import { useFollowedUsersSync } from './useIdsSync';

const HOUR = 3_600_000;

/**
 * `changed`: when the list was changed on the server, counted from now. `loaded`:
 * whether the app has just loaded the list.
 */
test.each<[string, { member?: boolean; changed?: number; loaded?: boolean }, number]>([
  ['a guest has no list', { member: false }, 0],
  ['a list that was never loaded is loaded', {}, 1],
  ['an older change is in the list already', { changed: -HOUR, loaded: true }, 0],
  ['without any change the list stays', { loaded: true }, 0],
  ['a newer change loads the list again', { changed: HOUR, loaded: true }, 1],
])('%s', async (_, { member = true, changed, loaded }, requests) => {
  const list = jest.spyOn(profileService, 'getAllFollowed').mockResolvedValue(answerWith([{ id: 5 }]));
  // The spy may still hold the calls of the row before, which would spoil the count.
  list.mockClear();
  const store = configureStore();
  store.dispatch(setLogin({ isLoggedIn: member }));
  if (loaded) store.dispatch(getAllFollowed.done({ payload: [] }));
  // The hook doesn't load while the profile status still names this request, so the status left by
  // `done` has to go first.
  store.dispatch(cleanProfileStatus());
  const time = changed && new Date(Date.now() + changed).toISOString();
  const statsPrivate = { users_following_last_updated: time } as PrivateStatsRecord;
  // Has to come before the render, since the hook does nothing while `statsPrivate` is missing.
  store.dispatch(callStatus.done({ statsPrivate }));

  // Two buttons on one page, which share one request.
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // The second effect reads the store directly and finds the request of the first one there.
  const useBoth = () => [useFollowedUsersSync(), useFollowedUsersSync()];
  const { result } = renderHook(useBoth, { wrapper });
  // Lets the mocked response reach the store before anything is checked.
  await act(async () => {});
  expect(list).toHaveBeenCalledTimes(requests);
  expect(result.current[1]).toEqual(requests ? [{ id: 5 }] : []);
});
