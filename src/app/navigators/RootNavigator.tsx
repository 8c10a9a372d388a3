import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCheckOffline } from '../overlays/Offline/useCheckOffline';
import MainStackNavigator from './MainStackNavigator';
import { SignInStack } from './Stacks';

const Stack = createNativeStackNavigator<ParamListBase>();
const look = { headerShown: false, presentation: 'modal', gestureEnabled: false } as const;

/** The app, and the way to sign in that slides over it. */
export function RootNavigator() {
  useCheckOffline();
  return (
    <Stack.Navigator screenOptions={look}>
      <Stack.Screen name="App" component={MainStackNavigator} />
      <Stack.Screen name="Auth" component={SignInStack} />
    </Stack.Navigator>
  );
}
