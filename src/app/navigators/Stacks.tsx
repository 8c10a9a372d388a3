import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { buying, publishing, signingIn } from './groups';
import { page, stackScreenOptions } from './pages';

/** A navigator of its own for a road of several pages. */
function stackOf(names: typeof buying, own: object = {}) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const rows = names.map((name) => {
    const { key, ...row } = page(name);
    return <Stack.Screen key={key} {...row} {...(own as Record<string, object>)[name]} />;
  });
  return function Pages() {
    return <Stack.Navigator screenOptions={stackScreenOptions}>{rows}</Stack.Navigator>;
  };
}

const recovery = { options: { title: 'Recuperar contraseña' } };

export const BuyStackNavigator = stackOf(buying);
export const SignInStack = stackOf(signingIn, {
  RecoverPasswordEmail: recovery,
  PinOptions: recovery,
  PinRecover: recovery,
});
export const SellStack = stackOf(publishing, {
  ImageSelection: { initialParams: { stack: 'Sell' } },
  Finalize: { options: { headerShown: false } },
});
