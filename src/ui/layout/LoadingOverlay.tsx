import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Modal } from '~/platform/modal';
import { ThemeColors } from '../theme';

/** Lies over the whole screen and takes every touch, the back key's too, while something is sent. */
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
