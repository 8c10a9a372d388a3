import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCheckOffline } from '../overlays/Offline/useCheckOffline';
import MainStackNavigator from './MainStackNavigator';
import { SignInStack } from './Stacks';

const Stack = createNativeStackNavigator<ParamListBase>();
// A card that slides in like a modal: over a real one iOS shows no dialog of the app.
const look = { headerShown: false, animation: 'slide_from_bottom', gestureEnabled: false } as const;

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
