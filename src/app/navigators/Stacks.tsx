import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { pagesOf, type PageStack } from '~/navigation/places';
import type { ScreenName } from '~/navigation/routes';
import { page, stackScreenOptions } from './pages';

/** Makes a navigator for pages that belong together. */
function stackOf(stack: PageStack, first: ScreenName, own: Partial<Record<string, object>> = {}) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const rows = pagesOf(stack).map((name) => {
    const { key, ...row } = page(name);
    return <Stack.Screen key={key} {...row} {...own[name]} />;
  });
  return function Pages() {
    return (
      <Stack.Navigator initialRouteName={first} screenOptions={stackScreenOptions}>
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
export const SellStack = stackOf('publishing', 'ImageSelection', {
  ImageSelection: { initialParams: { stack: 'Sell' } },
  Finalize: bare,
});
