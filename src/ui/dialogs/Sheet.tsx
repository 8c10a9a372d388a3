import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KeepLast } from '~/platform/KeepLast';
import { Modal } from '~/platform/modal';
import { dragged } from '~/platform/motion';
import { SafeArea } from '~/platform/SafeArea';
import { ContentCard } from '../layout/ContentCard';
import { Press } from '../press';
import { ThemeColors } from '../theme';
import { SHEET_BAR_HEIGHT, useSheetMotion } from './useSheetMotion';

interface SheetProps {
  visible: boolean;
  /** Called when the user drags the sheet down, presses beside it or uses the back key. */
  onClose: () => void;
  /** Stays visible above the content. The user can drag the sheet by it. */
  header?: ReactNode;
  /** The style of the card. Without a height the card is as high as its content. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card that slides in from the lower edge of the window. */
export function Sheet({ visible, onClose, header, style, children }: SheetProps) {
  const motion = useSheetMotion(visible, onClose);
  return (
    <Modal visible={motion.present} moving onShow={motion.onShow} onRequestClose={() => visible && onClose()}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, motion.dim]} />
      <SafeArea style={[styles.window, !visible && styles.leaving]}>
        <Animated.View onLayout={motion.onLayout} style={[styles.sheet, motion.place]}>
          <ContentCard style={[styles.card, style]}>
            <View {...motion.handle} style={[styles.handle, dragged]}>
              <View style={styles.grip} />
              <KeepLast visible={visible}>{header}</KeepLast>
            </View>
            <KeepLast visible={visible}>{children}</KeepLast>
          </ContentCard>
          <View style={styles.below} />
        </Animated.View>
        <Press label="Cerrar" activeOpacity={1} onPress={onClose} style={styles.beside} />
      </SafeArea>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0,0,0,0.5)' },
  // Reversed, so that a screen reader reads the button that closes the sheet last.
  window: { flex: 1, flexDirection: 'column-reverse' },
  leaving: { pointerEvents: 'none' },
  beside: { flexGrow: 1, minHeight: 40 },
  sheet: { flexShrink: 1 },
  card: {
    flexShrink: 1,
    justifyContent: 'flex-start',
    paddingTop: 0,
    borderRadius: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
  },
  handle: { marginHorizontal: -20, paddingHorizontal: 20, paddingBottom: 15 },
  grip: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 12,
    borderRadius: 2,
    backgroundColor: ThemeColors.mediumGray,
  },
  // Continues the card behind the system's bar at the lower edge of the window.
  below: {
    position: 'absolute',
    top: '100%',
    right: 0,
    left: 0,
    height: SHEET_BAR_HEIGHT,
    backgroundColor: ThemeColors.white,
  },
});
