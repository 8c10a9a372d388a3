import { StyleSheet, View } from 'react-native';
import { OutlineButton } from '../buttons/OutlineButton';
import { ZofMediumText } from '../text';

/** Stands where nothing could be loaded, with a way to try again. */
export const RetryNotice = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={styles.notice}>
    <ZofMediumText fontSize={16} style={styles.text}>
      Algo salió mal, por favor intenta nuevamente.
    </ZofMediumText>
    <OutlineButton text="Reintentar" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 30 },
  text: { textAlign: 'center' },
});
