import { StyleSheet, View } from 'react-native';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface SingleLocalityWarningModalProps {
  visible: boolean;
  lookingFor: 'revendedor' | 'vendedor';
  onAddMore: () => void;
  onContinue: () => void;
}

/** With one locality alone a match is unlikely. */
export const SingleLocalityWarningModal = (props: SingleLocalityWarningModalProps) => (
  <DialogModal
    partner
    noClose
    rowButtons
    visible={props.visible}
    primaryActionText="Sumar localidades"
    onPrimaryAction={props.onAddMore}
    secondaryActionText="Continuar"
    onSecondaryAction={props.onContinue}
  >
    <View style={styles.texts}>
      <ZofBoldText accessibilityRole="header" style={styles.title}>
        ATENCIÓN!
      </ZofBoldText>
      <ZofText style={styles.text}>
        Estás cargando una sola localidad, cuantas más localidades sumes más probabilidades de encontrar un{' '}
        {props.lookingFor} de tu zona para matchearte.
      </ZofText>
    </View>
  </DialogModal>
);

const styles = StyleSheet.create({
  texts: { rowGap: 12 },
  title: { fontSize: 20, textAlign: 'center', color: ThemeColors.zofResellersReceiver },
  text: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
