import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createElement, type ComponentType } from 'react';
import { pagesOf, type PageStack } from '~/navigation/places';
import { isSignedIn } from '~/state/auth/selectors';
import { useDeviceRegistration } from '~/state/device/useDeviceRegistration';
import { useAppSelector } from '~/state/hooks';
import { useFavouriteIdsSync } from '~/blocks/guard/useIdsSync';
import { componentOf } from './componentOf';
import MainTabNavigator from './MainTabNavigator';
import { page, useStackOptions } from './pages';
import { SellStack } from './Stacks';

const Stack = createNativeStackNavigator<ParamListBase>();

/** The screen that adds photos to a product. In this navigator it adds photos to the request for an exchange. */
const ExchangePhotos = (props: object) => {
  const photos = componentOf('ImageSelection') as ComponentType<{ isChangeRequest: true }>;
  return createElement(photos, { ...props, isChangeRequest: true });
};

const bare = { headerShown: false };
const own: Partial<Record<string, object>> = {
  Offline: { options: bare },
  ImageSelection: { getComponent: () => ExchangePhotos },
  // This screen shows nothing: it only opens another page.
  ZarEduExternalRouterScreen: { options: { headerShown: false, animation: 'none' } },
};
const rows = (stacks: PageStack[], shared?: object) =>
  pagesOf(...stacks).map((name) => {
    const { key, ...row } = page(name);
    return <Stack.Screen key={key} {...row} {...shared} {...own[name]} />;
  });
const open = rows(['everyone', 'own']);
const members = [...rows(['members']), ...rows(['confirmations'], { options: { gestureEnabled: false } })];

/** The tabs, and all pages that open over them. Pages for members exist only while a user is signed in. */
export default function MainStackNavigator() {
  const member = useAppSelector(isSignedIn);
  useDeviceRegistration();
  useFavouriteIdsSync();
  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen name="Root" component={MainTabNavigator} options={bare} />
      <Stack.Screen name="Sell" component={SellStack} options={bare} />
      {open}
      {member && members}
    </Stack.Navigator>
  );
}
