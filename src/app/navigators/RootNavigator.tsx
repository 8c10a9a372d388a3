import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { forgetLastRoute } from '~/blocks/guard/authGuard';
import { useAppDispatch } from '~/state/hooks';
import { useCheckOffline } from '../overlays/Offline/useCheckOffline';
import MainStackNavigator from './MainStackNavigator';
import { SignInStack } from './Stacks';

const Stack = createNativeStackNavigator<ParamListBase>();
// Looks like `presentation: 'modal'`, but isn't one, because iOS shows no dialogs of the app over a modal page.
const look = { headerShown: false, animation: 'slide_from_bottom', gestureEnabled: false } as const;

/** The sign-in pages. When the user leaves them, the app forgets the page that would have opened after the sign-in. */
function SignIn() {
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(forgetLastRoute()), [dispatch]);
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
