import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ScreenRoutes } from '../../navigation/routes';
import { BackButton } from '../../ui/header/BackButton';
import { loaderOf } from './screens';

/** The look of every stack of pages. */
export const stackScreenOptions: NativeStackNavigationOptions = {
  title: '',
  headerStyle: { backgroundColor: 'black' },
  headerTitleStyle: { fontFamily: 'Montserrat-Medium', fontSize: 21 },
  headerTintColor: 'white',
  headerBackVisible: false,
  headerLeft: () => <BackButton />,
  animation: 'ios_from_right',
  contentStyle: { backgroundColor: '#FDFBFC' },
};

/** The props of a stack's row: the page is loaded when it is first opened, and a fresh `key` opens a new one. */
export const page = <Name extends keyof ScreenRoutes>(name: Name) => ({
  key: name,
  name,
  getComponent: () => loaderOf(name)().default as React.ComponentType,
  getId: ({ params }: { params?: object }) => (params as { key?: number } | undefined)?.key?.toString(),
});
