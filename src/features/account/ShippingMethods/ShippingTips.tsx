/*
 * Shows a dialog with fixed reasons for switching on several carriers; the parent decides when it
 * is visible and handles closing.
 */
import { StyleSheet, View } from 'react-native';
import { HeartInfoModal, type HeartInfoModalProps } from '~/ui/dialogs/HeartInfoModal';
import { ZofText } from '~/ui/text';
import { LeadParagraph } from '../shared/LeadParagraph';

/**
 * Each line is also its own React key below, so no two may be equal.
 */
const lines = [
  'Activando varios medios de envío, le ofrecés a tus compradoras:',
  '· Mejores costos de envío.',
  '· Más cobertura y sucursales en todo el país!',
];

/**
 * The caller can't set the title, because the props are narrowed to visibility and closing.
 */
export const ShippingTips = (props: Pick<HeartInfoModalProps, 'visible' | 'onClose'>) => (
  <HeartInfoModal {...props} title="Cuantos más medios de envío actives, más chances de vender!">
    <View style={styles.text}>
      {lines.map((line) => (
        <ZofText key={line} fontSize={16}>
          {line}
        </ZofText>
      ))}
      <LeadParagraph lead="· Importante:" text="El costo de envío lo abona la compradora." />
    </View>
  </HeartInfoModal>
);

const styles = StyleSheet.create({ text: { rowGap: 12 } });
