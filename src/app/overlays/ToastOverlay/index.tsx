/*
 * Draws the first toast of the queue over the pages. `useCurrentToast` supplies the toast, its
 * horizontal offset and the function that removes it; the toast box only applies them. A toast can
 * carry a button that opens a page or an icon that closes it, and both remove it before its time
 * is up.
 */
import { Animated, StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { onIOS } from '~/platform/device';
import type { ToastMessage } from '~/state/settings/slice';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { DismissIcon } from '~/ui/dialogs/DismissIcon';
import { softShadow } from '~/ui/layout/shadow';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { responsiveHeight, responsiveWidth, ThemeColors } from '~/ui/theme';
import { useCurrentToast } from './useCurrentToast';

/** The page that the button of a toast opens. */
const pages = { goToFavorites: 'Favourites', goToCart: 'CheckoutDetail' } as const;

/** Shows short messages over all pages, one at a time. */
export function ToastOverlay() {
  // `toast` is undefined while the queue is empty. The area around it stays mounted then, with
  // nothing to read aloud.
  const { toast, offset, drop } = useCurrentToast();
  return (
    <ReadAloud says={toast?.message} style={styles.area}>
      {toast && <Toast toast={toast} offset={offset} drop={drop} />}
    </ReadAloud>
  );
}

interface ToastProps {
  toast: ToastMessage;
  /**
   * The distance from the final position: one window width when away, 0 when in place.
   */
  offset: Animated.Value;
  /**
   * Removes the toast from the queue and clears the profile status as well.
   */
  drop: () => void;
}

function Toast({ toast, offset, drop }: ToastProps) {
  const { message, type, position = 'top', extra } = toast;
  // The order of the styles matters: the looks and the position are laid over the common box, and
  // the animated offset comes last.
  return (
    <Animated.View
      style={[styles.box, looks[type], styles[position], { transform: [{ translateX: offset }] }]}
    >
      <ZofMediumText numberOfLines={2} style={[styles.message, type === 'warning' && styles.dark]}>
        {message}
      </ZofMediumText>
      {extra?.type === 'action' && (
        <Press
          onPress={() => {
            // Without this the toast would stay over the page that opens until its course ends.
            // The action is read from the props, so it is still there after the removal.
            drop();
            navigate(pages[extra.action]);
          }}
          hitSlop={15}
        >
          <ZofText
            fontSize={14}
            style={[type === 'warning' && styles.underlined, !!extra.color && { color: extra.color }]}
          >
            {extra.label}
          </ZofText>
        </Press>
      )}
      {extra?.type === 'close' && <DismissIcon onPress={drop} style={styles.close} />}
    </Animated.View>
  );
}

/**
 * Warnings have a background of their own, which is why their message turns black and their button
 * is underlined.
 */
const looks: Record<ToastMessage['type'], object> = {
  zof: { backgroundColor: ThemeColors.zofRed },
  warning: { backgroundColor: ThemeColors.primaryLightV2 },
  error: { backgroundColor: ThemeColors.zofRed },
};
/**
 * The area covers the whole screen, but 'box-none' lets touches outside the toast through to the
 * page. The margins of -12 on the close icon cancel the padding of 12 of the box.
 */
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  box: {
    position: 'absolute',
    left: responsiveWidth(2.5),
    width: responsiveWidth(95),
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    boxShadow: softShadow,
  },
  top: { top: responsiveHeight(onIOS ? 13 : 7) },
  bottom: { bottom: responsiveHeight(onIOS ? 14 : 8) },
  message: { flexShrink: 1, fontSize: 15, textAlign: 'center', color: ThemeColors.white },
  dark: { color: ThemeColors.black },
  // Negative, because the touch area of the icon is higher than the text.
  close: { marginVertical: -12, marginRight: -12 },
  underlined: { marginLeft: 5, textDecorationLine: 'underline' },
});
