import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Modal } from '~/platform/modal';
import { ThemeColors } from '../theme';

/** Covers the whole screen while a request is sent, and blocks all touches and the back key. */
export const LoadingOverlay = ({ visible }: { visible: boolean }) => (
  <Modal visible={visible} label="Cargando">
    <View style={styles.veil}>
      <ActivityIndicator accessibilityLabel="Cargando" size="large" color={ThemeColors.darkGrey} />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255,255,255,0.4)' },
});
