import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ZofText } from './text';
import { ThemeColors } from './theme';

export interface SpeechBubbleProps {
  /** A text, or an element to show instead. */
  children: ReactNode;
  /** The side of the page on which the bubble lies. */
  side?: 'left' | 'right';
  style?: StyleProp<ViewStyle>;
}

/** A bubble with a comment or a message. Its square corner points to the person who wrote it. */
export const SpeechBubble = ({ children, side = 'left', style }: SpeechBubbleProps) => (
  <View style={[styles.bubble, styles[side], style]}>
    {typeof children === 'string' ? <ZofText fontSize={14}>{children}</ZofText> : children}
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '100%',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: ThemeColors.backgroundGrey,
  },
  left: { alignSelf: 'flex-start', borderBottomLeftRadius: 0 },
  right: { alignSelf: 'flex-end', borderBottomRightRadius: 0 },
});
