/*
 * Shows whether the user follows a closet and lets her change it. A press passes the sign-in
 * guard, then the switch turns at once and sends the request. The follower count in the store
 * moves in the same step, and moves back if the request ends in its error action.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useStore } from 'react-redux';
import { isOneself } from '~/state/auth/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { followUser, unfollowUser } from '~/state/profile/creators';
import type { AppState } from '~/state/store';
import { saveFollowers } from '~/state/users/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useAuthGuard } from '../guard/authGuard';
import { useFollowedUsersSync } from '../guard/useIdsSync';
import { useOptimisticSwitch } from '~/ui/useOptimisticSwitch';

interface FollowButtonProps {
  userId: number;
  textStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Renders nothing for the user's own closet. */
export function FollowButton({ userId, textStyle, buttonStyle }: FollowButtonProps) {
  const dispatch = useAppDispatch();
  // The store itself is needed because `count` runs again after an await, when a total captured at
  // render could be out of date.
  const store = useStore<AppState>();
  const { validateWithCallback } = useAuthGuard();
  const isOwn = useAppSelector((state) => isOneself(state, userId));
  const held = useFollowedUsersSync().some(({ id }) => id === userId);

  /** Changes the number of followers in the store, so that the closet's page shows it at once too. */
  const count = (step: number) => {
    // Undefined unless the public info of this closet was loaded, and then there is no count to
    // change.
    const total = store.getState().user.selectedCloset[userId]?.publicInfo?.total_followers;
    if (total !== undefined) dispatch(saveFollowers(userId, total + step));
  };
  const [following, turn] = useOptimisticSwitch(held, async (on) => {
    const step = on ? 1 : -1;
    // Not awaited here, so that the count changes before the answer arrives. When a follow fails,
    // a total of 10 goes to 11 and back to 10.
    const sent = dispatch(on ? followUser(userId) : unfollowUser(userId));
    count(step);
    const failed = on ? followUser.errored : unfollowUser.errored;
    if (failed.match(await sent)) count(-step);
  });
  // Comes after the hooks, since their order must not depend on whose closet it is.
  if (isOwn) return null;
  return (
    <PrimaryButton
      text={following ? 'Siguiendo' : 'Seguir'}
      active={following}
      onPress={() => validateWithCallback(turn)}
      textStyle={textStyle}
      buttonStyle={buttonStyle}
    />
  );
}
