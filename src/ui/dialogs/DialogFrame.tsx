import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Modal } from '~/platform/modal';
import { softShadow } from '../layout/shadow';
import { ScrollArea } from '../list/ScrollArea';
import { responsiveWidth, ThemeColors, windowSize } from '../theme';
import { DismissIcon } from './DismissIcon';

/** The greatest width of a dialog. On a tablet its lines and buttons would otherwise become too long. */
export const WIDEST_DIALOG = 475;

/** The width of a dialog: `most`, or less if the window is too narrow to leave 20 free at each side. */
export const cardWidth = (most: number): number => Math.min(windowSize.windowWidth - 40, most);

interface DialogFrameProps {
  visible: boolean;
  /** Called by the back key and by the icon in the corner. */
  onClose?: () => void;
  /** Called when the dialog is open, so that a field inside can get the focus. */
  onShow?: () => void;
  dismissIcon?: boolean;
  /** The style of the area around the card, for another place than the middle of the window. */
  place?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** The header and the footer stay visible while the content between them scrolls. */
  header?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
}

/** The base of all dialogs in this folder except `Sheet`: the dimmed window, the card and the ways to close it. */
export const DialogFrame = (props: DialogFrameProps) => (
  <Modal visible={props.visible} onRequestClose={props.onClose} onShow={props.onShow}>
    <View style={[styles.dim, props.place]}>
      <View style={[styles.card, props.style]}>
        {props.header}
        <ScrollArea
          showsVerticalScrollIndicator
          // `Modal` already makes room for the keyboard.
          automaticallyAdjustKeyboardInsets={false}
          style={styles.scroll}
          contentContainerStyle={[styles.content, !props.footer && styles.end, props.contentStyle]}
        >
          {props.children}
        </ScrollArea>
        {props.footer && <View style={styles.footer}>{props.footer}</View>}
        {props.dismissIcon && <DismissIcon onPress={props.onClose} style={styles.corner} />}
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 40,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  // As high as its content, but not higher than the window.
  card: {
    width: Math.max(cardWidth(320), Math.min(WIDEST_DIALOG, responsiveWidth(80))),
    flexShrink: 1,
    paddingTop: 20,
    paddingHorizontal: 20,
    borderRadius: 15,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  // The scroll area is as wide as the card, so that it doesn't cut off the shadows of its content.
  scroll: { marginHorizontal: -20 },
  content: { paddingHorizontal: 20, paddingBottom: 4 },
  // This padding is part of the content, so that the card's edge cuts off a
  // long text and the user sees that it goes on.
  end: { paddingBottom: 20 },
  footer: { paddingTop: 6, paddingBottom: 20 },
  corner: { position: 'absolute', top: 0, right: 0 },
});
