import { HeaderTitle } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ScreenName } from '~/navigation/routes';
import { useSignsOption } from '~/platform/darkSigns';
import { onIOS } from '~/platform/device';
import { BackButton } from '~/ui/header/BackButton';
import { fitFontSize, ThemeColors } from '~/ui/theme';
import { componentOf } from './componentOf';

// The weight must be the one of the font file, otherwise iOS uses another font.
const titleLook = { fontFamily: 'Montserrat-Medium', fontWeight: '500', fontSize: fitFontSize(21) } as const;

const look: NativeStackNavigationOptions = {
  title: '',
  headerStyle: { backgroundColor: 'black' },
  // On dark pages the shadow would be visible as a light line.
  headerShadowVisible: false,
  headerTitleStyle: titleLook,
  // Except on iOS, the default title would grow with the system's font size.
  ...(!onIOS && {
    headerTitle: (title) =>
      title.children ? <HeaderTitle {...title} allowFontScaling={false} style={titleLook} /> : null,
  }),
  headerTintColor: 'white',
  headerBackVisible: false,
  headerLeft: () => <BackButton />,
  // Otherwise iOS draws a bubble of glass behind the buttons.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  animation: 'ios_from_right',
  contentStyle: { backgroundColor: ThemeColors.backgroundColor },
};

/** The options of every stack of pages. */
export const useStackOptions = (): NativeStackNavigationOptions => ({ ...look, ...useSignsOption() });

/**
 * The props of a `Stack.Screen`. Its code is loaded when the page is first opened, and a fresh `key` among the
 * params opens a new page.
 */
export const page = <Name extends ScreenName>(name: Name) => ({
  key: name,
  name,
  getComponent: () => componentOf(name),
  getId: ({ params }: { params?: object }) => (params as { key?: number } | undefined)?.key?.toString(),
});
