import { HeaderTitle } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ScreenName } from '~/navigation/routes';
import { onIOS } from '~/platform/device';
import { BackButton } from '~/ui/header/BackButton';
import { fitFontSize, ThemeColors } from '~/ui/theme';
import { componentOf } from './componentOf';

// The weight is the face's own: another one would make iOS look for another face.
const titleLook = { fontFamily: 'Montserrat-Medium', fontWeight: '500', fontSize: fitFontSize(21) } as const;

/** The look of every stack of pages. */
export const stackScreenOptions: NativeStackNavigationOptions = {
  title: '',
  headerStyle: { backgroundColor: 'black' },
  // A light line would show on dark pages.
  headerShadowVisible: false,
  headerTitleStyle: titleLook,
  // Elsewhere than on iOS the title would grow with the system's letters.
  ...(!onIOS && {
    headerTitle: (title) =>
      title.children && <HeaderTitle {...title} allowFontScaling={false} style={titleLook} />,
  }),
  headerTintColor: 'white',
  headerBackVisible: false,
  headerLeft: () => <BackButton />,
  animation: 'ios_from_right',
  contentStyle: { backgroundColor: ThemeColors.backgroundColor },
};

/** The props of a stack's row: the page is loaded when it is first opened, and a fresh `key` opens a new one. */
export const page = <Name extends ScreenName>(name: Name) => ({
  key: name,
  name,
  getComponent: () => componentOf(name),
  getId: ({ params }: { params?: object }) => (params as { key?: number } | undefined)?.key?.toString(),
});
