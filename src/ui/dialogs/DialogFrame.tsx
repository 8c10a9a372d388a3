import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Modal } from '~/platform/modal';
import { softShadow } from '../layout/shadow';
import { ScrollArea } from '../list/ScrollArea';
import { responsiveWidth, ThemeColors, windowSize } from '../theme';
import { DismissIcon } from './DismissIcon';

/** Lines and buttons of a card are no longer than this on a tablet. */
export const WIDEST = 475;

/** The width of a card that leaves 20 units free at each side. */
export const cardWidth = (most: number): number => Math.min(windowSize.windowWidth - 40, most);

interface DialogFrameProps {
  visible: boolean;
  /** The back key, and the dismiss icon in the corner. */
  onClose?: () => void;
  /** A field in it can take the focus now. */
  onShow?: () => void;
  dismissIcon?: boolean;
  /** Where the card lies; in the middle without it. */
  place?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** These two stay in sight while the content between them scrolls. */
  header?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
}

/** What the seven dialogs have in common: the dimmed window, the card, the way out. */
export const DialogFrame = (props: DialogFrameProps) => (
  <Modal visible={props.visible} onRequestClose={props.onClose} onShow={props.onShow}>
    <View style={[styles.dim, props.place]}>
      <View style={[styles.card, props.style]}>
        {props.header}
        <ScrollArea
          showsVerticalScrollIndicator
          // The whole card gives way to the keyboard.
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
  // As high as its content, until that fills the window.
  card: {
    width: Math.max(cardWidth(320), Math.min(WIDEST, responsiveWidth(80))),
    flexShrink: 1,
    paddingTop: 20,
    paddingHorizontal: 20,
    borderRadius: 15,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  // Room for the shadows of what scrolls.
  scroll: { marginHorizontal: -20 },
  content: { paddingHorizontal: 20, paddingBottom: 4 },
  // A text that goes on is cut by the card's edge, so that one sees it.
  end: { paddingBottom: 20 },
  footer: { paddingTop: 6, paddingBottom: 20 },
  corner: { position: 'absolute', top: 0, right: 0 },
});
