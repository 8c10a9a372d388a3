/*
 * Draws the bottom tab bar of the app and decides what a press on each tab does. Options shared by
 * the tabs come from one function, and a tab's own options are laid over them. The store supplies
 * the sign-in state and the count of notices. Together they decide whether a press shows the tab
 * or is diverted to another page, and whether a badge appears. Pages are fetched by name when
 * needed, except the buying tab, which is a navigator of its own.
 */
import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { navigate } from '~/navigation/navigation';
import type { RouteName, TabRoutes } from '~/navigation/routes';
import { isSignedIn } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';
import { Picture, type PictureName, type PictureProps } from '~/ui/Picture';
import { responsiveWidth, ThemeColors } from '~/ui/theme';
import { componentOf } from './componentOf';
import { BuyStackNavigator } from './Stacks';

const Tab = createBottomTabNavigator<TabRoutes>();

type Icon = NonNullable<BottomTabNavigationOptions['tabBarIcon']>;
/**
 * Ignores `focused`: the navigator passes the active or the inactive tint as `color`, and that
 * alone shows which tab is selected.
 */
const icon = (name: PictureName, style?: PictureProps['style']): Icon =>
  function TabIcon({ color, size }) {
    return <Picture name={name} tint={color} size={size} style={style} />;
  };

/**
 * Gets no tint, so the selected state has to come from a different picture.
 */
const ProfileIcon: Icon = ({ focused, size }) => (
  <Picture name={focused ? 'User-01' : 'User-gris'} size={size} />
);

const look: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarActiveTintColor: ThemeColors.tintColor,
  tabBarInactiveTintColor: ThemeColors.darkGrey,
  // "Notificaciones" has to fit into a fifth of a narrow window, so there the font is smaller and buttons have
  // no padding.
  tabBarLabelStyle: { fontFamily: 'Montserrat-Medium', fontSize: Math.min(10, responsiveWidth(2.7)) },
  tabBarAllowFontScaling: false,
  // The padding stands last in the array because later styles override earlier ones.
  tabBarButton: (props) => (
    <PlatformPressable {...props} style={[props.style, { paddingHorizontal: 0, paddingVertical: 3 }]} />
  ),
};
/** Without this label, screen readers on iOS add English words to the tab's name and don't read its badge. */
const options = ({ route }: { route: { name: string } }) => ({
  ...look,
  tabBarAccessibilityLabel: route.name,
});
/**
 * "Comprar" is excluded because its component is a navigator, not a screen that is looked up by
 * name.
 */
const lazily = (name: Exclude<keyof TabRoutes, 'Comprar'>) => () => componentOf(name);

/** Makes a press on the tab open another page instead of the tab. */
const instead = (name: RouteName, params?: Record<string, unknown>) => ({
  // Preventing the default keeps the current tab selected, so the other page opens over the tab
  // the user was on.
  tabPress: (press: { preventDefault(): void }) => {
    press.preventDefault();
    navigate(name, params);
  },
});

export default function MainTabNavigator() {
  const member = useAppSelector(isSignedIn);
  // Counts as 0 while there are no private stats. With 0 neither badge nor special label is set,
  // so the label from `options` stays.
  const notices = useAppSelector(({ auth }) => auth.statsPrivate?.notifications_count ?? 0);
  // For a member this is undefined, so a press just switches the tab. Anyone else is sent to the
  // sign-in pages.
  const forMembers = member ? undefined : instead('Auth', { screen: 'LoginOrRegister' });

  return (
    <Tab.Navigator screenOptions={options}>
      <Tab.Screen name="Home" getComponent={lazily('Home')} options={{ tabBarIcon: icon('home') }} />
      <Tab.Screen name="Comprar" component={BuyStackNavigator} options={{ tabBarIcon: icon('search') }} />
      <Tab.Screen
        name="Vender"
        getComponent={lazily('Vender')}
        options={{ tabBarIcon: icon('camera') }}
        listeners={instead('Sell')}
      />
      <Tab.Screen
        name="Notificaciones"
        getComponent={lazily('Notificaciones')}
        options={{
          tabBarIcon: icon('bell', { transform: [{ rotate: '-15deg' }] }),
          ...(notices > 0 && {
            tabBarBadge: notices,
            tabBarAccessibilityLabel: `Notificaciones, ${notices} sin leer`,
          }),
          // With a larger font, numbers from 100 on would be cut off.
          tabBarBadgeStyle: { backgroundColor: ThemeColors.zofRed, fontSize: 11 },
        }}
        listeners={forMembers}
      />
      <Tab.Screen
        name="Perfil"
        getComponent={lazily('Perfil')}
        options={{ tabBarIcon: ProfileIcon }}
        listeners={forMembers}
      />
    </Tab.Navigator>
  );
}
