import { StyleSheet, View } from 'react-native';
import { SpeechBubble, type SpeechBubbleProps } from '~/ui/SpeechBubble';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface MessageBubbleProps extends SpeechBubbleProps {
  side: 'left' | 'right';
  /** For a message that belongs to neither side: takes the whole width. */
  isWide?: boolean;
  /** Shown below the bubble: the author and the date. */
  caption?: string;
}

/** One message of a conversation, on the side of its author. */
export const MessageBubble = ({ side, isWide, caption, style, ...bubble }: MessageBubbleProps) => (
  <View style={!isWide && styles[side]}>
    <SpeechBubble side={side} style={[isWide && styles.wide, style]} {...bubble} />
    {!!caption && (
      <ZofLightText fontSize={10} style={[styles.caption, { textAlign: side }]}>
        {caption}
      </ZofLightText>
    )}
  </View>
);

const styles = StyleSheet.create({
  left: { marginRight: 24 },
  right: { marginLeft: 24 },
  wide: { alignSelf: 'stretch', borderBottomLeftRadius: 20 },
  // Aligned with the text, not with the edge of the bubble.
  caption: { marginTop: 4, marginHorizontal: 16, color: ThemeColors.warmGray },
});
