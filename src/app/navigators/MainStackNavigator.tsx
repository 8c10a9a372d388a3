import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { isSignedIn } from '../../state/auth/selectors';
import { useDeviceRegistration } from '../../state/device/useDeviceRegistration';
import { useAppSelector } from '../../state/hooks';
import { UserProvider } from '../../ui/guard/contexts';
import { confirmations, forEveryone, forMembers } from './groups';
import MainTabNavigator from './MainTabNavigator';
import { page, stackScreenOptions } from './pages';
import { SellStack } from './Stacks';

const Stack = createNativeStackNavigator<ParamListBase>();

const rows = (names: typeof forMembers, own?: object) =>
  names.map((name) => {
    const { key, ...row } = page(name);
    return <Stack.Screen key={key} {...row} {...own} />;
  });
const bare = { headerShown: false };
const open = rows(forEveryone);
const members = [
  ...rows(forMembers),
  ...rows(confirmations, { options: { gestureEnabled: false } }),
  // It only leads on to another page of the programme.
  ...rows(['ZarEduExternalRouterScreen'], { options: { headerShown: false, animation: 'none' } }),
];

/** The tab bar and every page that opens over it. What is for members exists only while somebody is signed in. */
export default function MainStackNavigator() {
  const member = useAppSelector(isSignedIn);
  useDeviceRegistration();
  const { key: _, ...offline } = page('Offline');
  return (
    <UserProvider>
      <Stack.Navigator screenOptions={stackScreenOptions}>
        <Stack.Screen name="Root" component={MainTabNavigator} options={bare} />
        <Stack.Screen name="Sell" component={SellStack} options={bare} />
        {open}
        {member && members}
        <Stack.Screen {...offline} options={bare} />
      </Stack.Navigator>
    </UserProvider>
  );
}
