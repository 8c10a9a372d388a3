import { usePreventRemove, useRoute, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { forgetLastRoute } from '~/blocks/guard/authGuard';
import { close, isAgain } from '~/navigation/closing';
import { navigate } from '~/navigation/navigation';
import { keepFocus } from '~/platform/focus';
import { logout } from '~/state/auth/logout';
import { signInClosed } from '~/state/auth/signInFamilies';
import { getUser, hasEnded, isOfSomebodyElse, session } from '~/state/core/session';
import { useAppDispatch } from '~/state/hooks';
import { useCheckOffline } from '../overlays/Offline/useCheckOffline';
import MainStackNavigator from './MainStackNavigator';
import { SignInStack } from './Stacks';

const Stack = createNativeStackNavigator<ParamListBase>();
// Looks like `presentation: 'modal'`, but isn't one, because iOS shows no dialogs of the app over a modal page.
const look = { headerShown: false, animation: 'slide_from_bottom', gestureEnabled: false } as const;

/**
 * The sign-in pages. When the user leaves them, the app forgets the page that would have opened after the sign-in. If they
 * cover the pages of a member whose session has ended, and she leaves without signing in, those close too.
 */
function SignIn() {
  const coversHers = isAgain(useRoute());
  const [before] = useState(() => ({ user: getUser(), giveFocusBack: keepFocus() }));
  const dispatch = useAppDispatch();
  usePreventRemove(coversHers, ({ data }) => {
    if (!hasEnded() && !session.read().signInPending) return close(data.action);
    // She has pressed something else that opens another page, for example a toast. For that she has to sign in first.
    if (!['GO_BACK', 'POP'].includes(data.action.type)) return navigate('LoginOrRegister');
    // First, so that none of her pages comes into view.
    dispatch(logout());
    navigate('App');
  });
  useEffect(
    () => () => {
      dispatch(forgetLastRoute());
      if (!coversHers) return;
      dispatch(signInClosed());
      if (!isOfSomebodyElse(before.user)) before.giveFocusBack();
    },
    [coversHers, before, dispatch],
  );
  return <SignInStack />;
}

/** The app, and the sign-in pages, which slide in over it. */
export function RootNavigator() {
  useCheckOffline();
  return (
    <Stack.Navigator screenOptions={look}>
      <Stack.Screen name="App" component={MainStackNavigator} />
      <Stack.Screen name="Auth" component={SignIn} />
    </Stack.Navigator>
  );
}
