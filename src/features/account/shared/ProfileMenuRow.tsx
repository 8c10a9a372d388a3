import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureProps } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBlackText, ZofBoldText, ZofText } from '~/ui/text';
import { responsiveWidth, ThemeColors } from '~/ui/theme';

interface ProfileMenuRowProps {
  icon: PictureProps['name'];
  label: string;
  onPress: () => unknown;
  /** The row is part of the main menu, in the profile tab. */
  mainList?: boolean;
  /** Draws a dot on the icon, because there is something new behind this row. The second dot is a little higher. */
  notificationOne?: boolean;
  notificationTwo?: boolean;
  /** How many new things there are behind this row. */
  notificationCount?: number;
  badge?: boolean;
  badgeText?: string;
  /** An amount of money, formatted but without the "$". */
  amount?: string | null;
  iconStyle?: PictureProps['style'];
}

export const ProfileMenuRow = ({
  icon,
  label,
  onPress,
  mainList,
  iconStyle,
  ...marks
}: ProfileMenuRowProps) => (
  <Press label={spoken(label, marks)} onPress={onPress} style={[styles.row, mainList && styles.mainRow]}>
    <View>
      <Picture name={icon} size={24} style={iconStyle} />
      {marks.notificationOne === true && <Dot bottom={-1} />}
      {marks.notificationTwo === true && <Dot bottom={4} />}
    </View>
    <View style={styles.name}>
      <ZofText
        fontSize={mainList ? 19 : 20}
        numberOfLines={1}
        style={[styles.label, !mainList && styles.sub]}
      >
        {label}
      </ZofText>
      {marks.notificationCount !== undefined && <Bubble>{marks.notificationCount}</Bubble>}
      {marks.badge && (
        <View style={styles.pill}>
          <ZofBoldText fontSize={11} style={styles.light}>
            {marks.badgeText}
          </ZofBoldText>
        </View>
      )}
    </View>
    {marks.amount != null && <ZofBlackText fontSize={16}>${marks.amount}</ZofBlackText>}
    <Picture name="chevron-right" size={22} />
  </Press>
);

/** What a screen reader says: the row's name first, then its counters and badges. */
const spoken = (label: string, marks: Partial<ProfileMenuRowProps>): string =>
  [
    label,
    marks.notificationCount,
    marks.badge && marks.badgeText,
    marks.amount && `$${marks.amount}`,
    (marks.notificationOne || marks.notificationTwo) && 'hay novedades',
  ]
    .filter(Boolean)
    .join(', ');

const Dot = ({ bottom }: { bottom: number }) => <View style={[styles.dot, { bottom }]} />;

const Bubble = ({ children }: { children: ReactNode }) => (
  <View style={styles.bubble}>
    <ZofBoldText fontSize={14} style={styles.light}>
      {children}
    </ZofBoldText>
  </View>
);

// Limited, because the icons aren't larger on a tablet either.
const bubble = Math.min(30, Math.max(22, responsiveWidth(6)));
const dot = Math.min(12, responsiveWidth(2.5));

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', columnGap: 16, paddingHorizontal: 20 },
  mainRow: { minHeight: 52 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  label: { flexShrink: 1 },
  sub: { color: 'rgb(112,112,112)' },
  dot: {
    position: 'absolute',
    right: -2,
    width: dot,
    height: dot,
    borderRadius: dot / 2,
    backgroundColor: ThemeColors.zofRed,
  },
  // A circle for one digit, wider for more.
  bubble: {
    minWidth: bubble,
    height: bubble,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: bubble / 2,
    backgroundColor: ThemeColors.zofRed,
  },
  pill: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 10, backgroundColor: ThemeColors.zofRed },
  light: { color: ThemeColors.lightGray },
});
