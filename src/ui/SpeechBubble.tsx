import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ZofText } from './text';
import { ThemeColors } from './theme';

export interface SpeechBubbleProps {
  /** A text, or what is drawn in its place. */
  children: ReactNode;
  /** Where stands who said it. */
  side?: 'left' | 'right';
  style?: StyleProp<ViewStyle>;
}

/** What somebody said. Its sharp corner points to who it was. */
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
