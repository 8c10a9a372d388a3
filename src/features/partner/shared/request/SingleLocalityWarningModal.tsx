import { StyleSheet, View } from 'react-native';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface SingleLocalityWarningModalProps {
  addressModalVisible: boolean;
  setAddressModalVisible: (visible: boolean) => void;
  /** Called when the user continues with one locality. */
  onSubmit: () => void;
  /** Whether the user looks for a reseller. Otherwise she wants to be one. */
  resellerRequest?: boolean;
}

/** Warns a user who has chosen only one locality, because that makes a match unlikely. */
export function SingleLocalityWarningModal({
  addressModalVisible,
  setAddressModalVisible,
  onSubmit,
  resellerRequest = false,
}: SingleLocalityWarningModalProps) {
  const close = () => setAddressModalVisible(!addressModalVisible);
  return (
    <DialogModal
      partner
      noClose
      rowButtons
      visible={addressModalVisible}
      primaryActionText="Sumar localidades"
      onPrimaryAction={close}
      secondaryActionText="Continuar"
      onSecondaryAction={() => {
        close();
        onSubmit();
      }}
    >
      <View style={styles.texts}>
        <ZofBoldText accessibilityRole="header" style={styles.title}>
          ATENCIÓN!
        </ZofBoldText>
        <ZofText style={styles.text}>
          Estás cargando una sola localidad, cuantas más localidades sumes más probabilidades de encontrar un{' '}
          {resellerRequest ? 'revendedor' : 'vendedor'} de tu zona para matchearte.
        </ZofText>
      </View>
    </DialogModal>
  );
}

const styles = StyleSheet.create({
  texts: { rowGap: 12 },
  title: { fontSize: 20, textAlign: 'center', color: ThemeColors.zofResellersReceiver },
  text: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
