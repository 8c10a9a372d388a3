import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ZofText } from './text';
import { ThemeColors } from './theme';

interface SpeechBubbleProps {
  children: string;
  style?: StyleProp<ViewStyle>;
}

/** What somebody said. Its sharp corner points to who it was. */
export const SpeechBubble = ({ children, style }: SpeechBubbleProps) => (
  <View style={[styles.bubble, style]}>
    <ZofText fontSize={14}>{children}</ZofText>
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderBottomLeftRadius: 0,
    backgroundColor: ThemeColors.backgroundGrey,
  },
});
