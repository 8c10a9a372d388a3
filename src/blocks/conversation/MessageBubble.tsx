import { StyleSheet, View } from 'react-native';
import { SpeechBubble, type SpeechBubbleProps } from '~/ui/SpeechBubble';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface MessageBubbleProps extends SpeechBubbleProps {
  side: 'left' | 'right';
  /** Nobody's: it takes the whole width. */
  isWide?: boolean;
  /** Under it: who, when. */
  caption?: string;
}

/** One message of a conversation, at its writer's side. */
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
  // Under the words, not under the edge of the balloon.
  caption: { marginTop: 4, marginHorizontal: 16, color: ThemeColors.warmGray },
});
