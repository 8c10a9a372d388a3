import { StyleSheet, View } from 'react-native';
import { SpeechBubble, type SpeechBubbleProps } from '~/ui/SpeechBubble';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface MessageBubbleProps extends SpeechBubbleProps {
  side: 'left' | 'right';
  /** Under it: who, when. */
  caption?: string;
}

/** One message of a conversation, at its writer's side. */
export const MessageBubble = ({ side, caption, ...bubble }: MessageBubbleProps) => (
  <View style={styles[side]}>
    <SpeechBubble side={side} {...bubble} />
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
  caption: { marginTop: 4, color: ThemeColors.warmGray },
});
