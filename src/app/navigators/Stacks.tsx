import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';
import { openPublishing } from '~/features/selling/shared/openPublishing';
import { pagesOf, type PageStack } from '~/navigation/places';
import type { ScreenName } from '~/navigation/routes';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { selectImagesForSelling } from '~/state/sell/creators';
import { page, useStackOptions } from './pages';

/** Makes a navigator for pages that belong together. */
function stackOf(stack: PageStack, first: ScreenName, own: Partial<Record<string, object>> = {}) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const rows = pagesOf(stack).map((name) => {
    const { key, ...row } = page(name);
    return <Stack.Screen key={key} {...row} {...own[name]} />;
  });
  return function Pages() {
    return (
      <Stack.Navigator initialRouteName={first} screenOptions={useStackOptions()}>
        {rows}
      </Stack.Navigator>
    );
  };
}

const bare = { options: { headerShown: false } };
const recovery = { options: { title: 'Recuperar contraseña' } };

export const BuyStackNavigator = stackOf('buying', 'BuyScreen');
export const SignInStack = stackOf('signingIn', 'LoginOrRegister', {
  Offline: bare,
  RecoverPasswordEmail: recovery,
  PinOptions: recovery,
  PinRecover: recovery,
});

const SellPages = stackOf('publishing', 'ImageSelection', {
  ImageSelection: { initialParams: { stack: 'Sell' } },
  Finalize: bare,
});

/**
 * Publishing a product. Whatever opens it, the tab "Vender", a button or a link: a product whose upload has failed comes
 * first. Closing it empties the draft.
 */
export function SellStack({ route }: { route: { params?: { state?: object } } }) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(({ sell }) => sell.uploads.some(({ state }) => state === 'failed'));
  const [resumes] = useState(hasFailed);
  useLayoutEffect(() => {
    if (resumes) dispatch(openPublishing());
    return () => void dispatch(selectImagesForSelling());
  }, [resumes, dispatch]);
  // `openPublishing` sets the state with the pages to open.
  return resumes && !route.params?.state ? null : <SellPages />;
}
