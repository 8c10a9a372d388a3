/*
 * Explains in a dialog how long a payout takes by each method. The caller decides when it is
 * visible and handles closing, as both props are passed straight on to HeartInfoModal.
 */
import { StyleSheet, View } from 'react-native';
import { HeartInfoModal, type HeartInfoModalProps } from '~/ui/dialogs/HeartInfoModal';
import { LeadParagraph } from '../shared/LeadParagraph';

export const PayoutTips = (props: Pick<HeartInfoModalProps, 'visible' | 'onClose'>) => (
  <HeartInfoModal {...props} title={'¿Con qué medios de pago puedo\nretirar mi crédito?'}>
    <View style={styles.text}>
      <LeadParagraph
        lead="· Transferencia Bancaria:"
        text="se procesa dentro de las 48 hs hábiles. Puede ser a cualquier cuenta bancaria!"
      />
      <LeadParagraph lead="· Mercado pago:" text="se procesa dentro de las 48 hs hábiles." />
    </View>
  </HeartInfoModal>
);

const styles = StyleSheet.create({ text: { rowGap: 18 } });
