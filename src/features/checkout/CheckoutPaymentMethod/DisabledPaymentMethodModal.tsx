/*
 * Shows a dialog with a fixed list of causes, one centred paragraph per entry. It keeps no state:
 * the parent decides through visible when it shows, and closing it by either route ends in the
 * same onClose.
 */
import { StyleSheet } from 'react-native';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogTitle } from '~/ui/dialogs/texts';
import { ZofText } from '~/ui/text';
import { responsiveHeight } from '~/ui/theme';

/**
 * The dialog shows the whole list and doesn't tell which cause applies. Each text is also the
 * React key of its paragraph, so the entries must differ from one another.
 */
const reasons = [
  '· Superaste la cantidad de reservas en el mismo producto.',
  '· Superaste la cantidad de reservas no concretadas sobre el total de tus últimos pedidos realizados.',
  '· El medio de pago se encuentra temporalmente desactivado.',
  '· El descuento aplicado no es válido abonando con este medio de pago.',
];

interface DisabledPaymentMethodModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The possible reasons why a way to pay is disabled. */
export const DisabledPaymentMethodModal = ({ visible, onClose }: DisabledPaymentMethodModalProps) => (
  <DialogModal
    visible={visible}
    onClose={onClose}
    primaryActionText="OK, VOLVER"
    onPrimaryAction={onClose}
    hideSecondaryAction
    style={styles.card}
  >
    <DialogTitle>
      Este medio de pago está deshabilitado en esta compra por una de la siguientes razones:
    </DialogTitle>
    {reasons.map((reason) => (
      <ZofText key={reason} fontSize={16} style={styles.reason}>
        {reason}
      </ZofText>
    ))}
  </DialogModal>
);

const styles = StyleSheet.create({
  card: { maxHeight: responsiveHeight(90) },
  reason: { marginTop: 12, textAlign: 'center' },
});
