/*
 * Renders three follow buttons against a real store and a sandbox that answers the requests: for
 * user 5, for user 6 and for the signed-in user. It first lets a follow fail and checks that label
 * and count go back, then presses twice quickly and checks that the second press decides. The two
 * parts share the store, so the second relies on the first having returned to 10 followers.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PublicStatsRecord } from '~/base/records/account';
import { configureStore } from '~/state/store';
import { getUserPublicInfo } from '~/state/users/families';
import { HELD, withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { FollowButton } from './FollowButton';

const sandbox = withSandbox();

test('button and follower count change at once and change back if the request fails; the own closet has no button', async () => {
  const store = configureStore();
  await signIn(store, sandbox);
  // Without stored public info the button leaves the count alone, so user 5 needs a total to start
  // from.
  const data = { total_followers: 10 } as PublicStatsRecord;
  store.dispatch(getUserPublicInfo.done({ payload: { userId: 5, data } }));
  render(
    <Provider store={store}>
      <FollowButton userId={5} />
      <FollowButton userId={6} />
      <FollowButton userId={store.getState().auth.user!} />
    </Provider>,
  );
  const buttons = () => screen.getAllByRole('button');
  const touch = (place: number) => act(async () => void fireEvent.press(buttons()[place]!));
  // Both labels, "Seguir" and "Siguiendo", begin with S. Two are expected for three buttons, since
  // the own closet renders none.
  const labels = () => screen.getAllByText(/^S/).map(({ props }) => props.children as string);
  const followers = () => store.getState().user.selectedCloset[5]?.publicInfo?.total_followers;
  const answer = (status: number, delay: number) =>
    sandbox.answerOnce('/api/es_ar/follows/*', { status, body: {}, delay });

  // The answer is held back until `sendLate`, which gives time to see the state before the
  // failure: 11 followers and "Siguiendo".
  await answer(500, HELD);
  await touch(0);
  expect([followers(), ...labels()]).toEqual([11, 'Siguiendo', 'Seguir']);
  await act(() => sandbox.sendLate());
  await waitFor(() => expect([followers(), ...labels()]).toEqual([10, 'Seguir', 'Seguir']));

  // After two quick presses the last one counts, whichever response arrives first.
  const ended = (type: string) => waitFor(() => expect(store.getState().profile.status).toBe(type));
  // The follow's answer comes after 200 and the unfollow's after 600, so the first success arrives
  // while the second request is still open. It must not turn the label back to "Siguiendo".
  await answer(204, 200);
  await answer(204, 600);
  await touch(0);
  await touch(0);
  await ended('PROFILE::FOLLOW_USER_SUCCESSFULL');
  expect([followers(), ...labels()]).toEqual([10, 'Seguir', 'Seguir']);
  await ended('PROFILE::UNFOLLOW_USER_SUCCESSFULL');
  expect([followers(), ...labels()]).toEqual([10, 'Seguir', 'Seguir']);
});
