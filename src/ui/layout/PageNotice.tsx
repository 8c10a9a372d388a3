import { StyleSheet, View } from 'react-native';
import { OutlineButton } from '../buttons/OutlineButton';
import { ZofMediumText } from '../text';

interface PageNoticeProps {
  text: string;
  /** The text of the button. */
  action: string;
  onPress: () => unknown;
}

/** Shown instead of content that is missing: a text, and a button that helps. */
export const PageNotice = ({ text, action, onPress }: PageNoticeProps) => (
  <View style={styles.notice}>
    <ZofMediumText fontSize={16} style={styles.text}>
      {text}
    </ZofMediumText>
    <OutlineButton text={action} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 30 },
  text: { textAlign: 'center' },
});
