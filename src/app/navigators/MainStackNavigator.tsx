import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createElement, type ComponentType } from 'react';
import { pagesOf, type PageStack } from '~/navigation/places';
import { isSignedIn } from '~/state/auth/selectors';
import { useDeviceRegistration } from '~/state/device/useDeviceRegistration';
import { useAppSelector } from '~/state/hooks';
import { UserProvider } from '~/blocks/guard/contexts';
import { componentOf } from './componentOf';
import MainTabNavigator from './MainTabNavigator';
import { page, stackScreenOptions } from './pages';
import { SellStack } from './Stacks';

const Stack = createNativeStackNavigator<ParamListBase>();

/** The page of a product's photos; here they are those of an exchange. */
const ExchangePhotos = (props: object) => {
  const photos = componentOf('ImageSelection') as ComponentType<{ isChangeRequest: true }>;
  return createElement(photos, { ...props, isChangeRequest: true });
};

const bare = { headerShown: false };
const own: Partial<Record<string, object>> = {
  Offline: { options: bare },
  ImageSelection: { getComponent: () => ExchangePhotos },
  // It only leads on to another page of the programme.
  ZarEduExternalRouterScreen: { options: { headerShown: false, animation: 'none' } },
};
const rows = (stack: PageStack, shared?: object) =>
  pagesOf(stack).map((name) => {
    const { key, ...row } = page(name);
    return <Stack.Screen key={key} {...row} {...shared} {...own[name]} />;
  });
const open = rows('everyone');
const members = [...rows('members'), ...rows('confirmations', { options: { gestureEnabled: false } })];

/** The tab bar and every page that opens over it. What is for members exists only while somebody is signed in. */
export default function MainStackNavigator() {
  const member = useAppSelector(isSignedIn);
  useDeviceRegistration();
  return (
    <UserProvider>
      <Stack.Navigator screenOptions={stackScreenOptions}>
        <Stack.Screen name="Root" component={MainTabNavigator} options={bare} />
        <Stack.Screen name="Sell" component={SellStack} options={bare} />
        {open}
        {member && members}
      </Stack.Navigator>
    </UserProvider>
  );
}
