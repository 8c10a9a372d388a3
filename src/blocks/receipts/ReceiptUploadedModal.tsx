/*
 * Renders a confirmation whose visibility belongs to the parent. The button and the modal's own
 * way of closing call the same `onClose`, so the parent can't tell them apart, and the modal stays
 * until the parent sets `visible` to false. The number of hours in the text comes from `terms`, so
 * a change there reaches this text without an edit here.
 */
import { StyleSheet, View } from 'react-native';
import { terms } from '~/base/terms';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ReceiptUploadedModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Says that the proof of a transfer was uploaded, and that it will be checked. */
export const ReceiptUploadedModal = ({ visible, onClose }: ReceiptUploadedModalProps) => (
  <ActionModal
    visible={visible}
    onClose={onClose}
    primaryActionText="OK, CONTINUAR"
    onPrimaryAction={onClose}
  >
    <View style={styles.content}>
      <ZofMediumText fontSize={24} accessibilityRole="header" style={[styles.centred, styles.red]}>
        WOHOO!
      </ZofMediumText>
      <ZofText fontSize={16} style={styles.centred}>
        Subiste tu comprobante de pago!
      </ZofText>
      <ZofLightText fontSize={16} style={styles.centred}>
        El proceso de validación puede tardar hasta {terms.hoursToCheckReceipt} hs hábiles. Tu pedido quedará
        confirmado apenas lo validemos.
      </ZofLightText>
    </View>
  </ActionModal>
);

const styles = StyleSheet.create({
  content: { rowGap: 14 },
  centred: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
