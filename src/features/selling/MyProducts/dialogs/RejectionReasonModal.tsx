/*
 * Shows the texts for the product's `last_rejection`, or "Motivo desconocido" when the code is
 * missing or has no texts. The button that leads to the edit page is left out for the codes in
 * `hopeless`; an unknown code keeps it.
 */
import { StyleSheet, View } from 'react-native';
import { openNew } from '~/navigation/navigation';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ZofText } from '~/ui/text';
import type { ProductDialogProps } from './dialog';
import { hopeless, rejectionTexts } from './rejectionTexts';

/**
 * Looks at own keys only: with `in`, a code such as "toString" would pass, and its value has no
 * lines to map.
 */
const isCode = (code: string): code is keyof typeof rejectionTexts => Object.hasOwn(rejectionTexts, code);

/** Tells why the staff refused a product, with a button to edit it. */
export function RejectionReasonModal({ product, onClose }: ProductDialogProps) {
  const code = product.last_rejection ?? '';
  const edit = () => {
    onClose();
    openNew('EditProduct', { productId: product.id });
  };
  return (
    <ConfirmModal
      visible
      title="¿Por qué rechazaron mi producto?"
      message={isCode(code) ? <Explanation lines={rejectionTexts[code]} /> : 'Motivo desconocido'}
      confirmText="EDITAR PUBLICACIÓN"
      confirmButton={!hopeless.includes(code)}
      onConfirm={edit}
      onCancel={onClose}
    />
  );
}

const BULLET = '• ';

/**
 * The bullet gets a text of its own, so that a long item wraps beside it, not under it.
 */
const Explanation = ({ lines }: { lines: string[] }) => (
  <View style={styles.lines}>
    {lines.map((line) => (
      <View key={line} style={styles.line}>
        {line.startsWith(BULLET) && <ZofText fontSize={15}>{BULLET}</ZofText>}
        <ZofText fontSize={15} style={styles.text}>
          {line.replace(BULLET, '')}
        </ZofText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { rowGap: 12, marginVertical: 20 },
  line: { flexDirection: 'row' },
  text: { flex: 1 },
});
