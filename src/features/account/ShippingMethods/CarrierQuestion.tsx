/*
 * Asks the user to confirm the change of one carrier, or explains why it can't be made. For the
 * last carrier that is on, it lists what is offered and has no button to continue. In the other
 * cases it names the carrier, and confirming closes the dialog and reports the carrier to the
 * parent, which makes the change.
 */
import { StyleSheet, View } from 'react-native';
import type { CarrierRecord } from '~/base/records/shipping';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogTitle } from '~/ui/dialogs/texts';
import { ZofLightText, ZofText } from '~/ui/text';
import { nameOf } from './useCarriersAt';

interface CarrierQuestionProps {
  /** The carrier whose switch was pressed. While it is undefined, the dialog is closed. */
  carrier: CarrierRecord | undefined;
  /**
   * The state before the change: true means that confirming turns the carrier off.
   */
  isOn: boolean;
  /** This is the only carrier that is on, so it can't be turned off. */
  isLast: boolean;
  /**
   * Shown only in the refusal, as the choices of which one must stay on.
   */
  offered: readonly CarrierRecord[];
  onConfirm: (carrier: CarrierRecord) => void;
  /**
   * Called when the user cancels and also when she confirms, so the parent clears its carrier in
   * both cases.
   */
  onClose: () => void;
}

/** Asks before a carrier is turned on or off. */
export function CarrierQuestion({
  carrier,
  isOn,
  isLast,
  offered,
  onConfirm,
  onClose,
}: CarrierQuestionProps) {
  // The parent clears the carrier in onClose, but `carrier` here is still the value of this
  // render, so onConfirm gets the right one.
  const confirm = () => {
    onClose();
    if (carrier) onConfirm(carrier);
  };
  // For the last carrier, `false` is spread into the modal and adds no props, so `confirm` can't
  // be reached.
  const buttons = { primaryActionText: 'SI, CONTINUAR', onPrimaryAction: confirm, closeText: 'Cancelar' };
  return (
    <ActionModal visible={!!carrier} onClose={onClose} {...(!isLast && buttons)}>
      {isLast ? (
        <>
          <DialogTitle>Error</DialogTitle>
          <View style={styles.texts}>
            <ZofText fontSize={16} style={styles.text}>
              {`Tenés que habilitar al menos\n${choices(offered.length)}:`}
            </ZofText>
            {offered.map((one) => (
              <ZofText key={one.id} fontSize={16} style={styles.text}>
                {nameOf(one).toUpperCase()}
              </ZofText>
            ))}
          </View>
        </>
      ) : (
        <>
          <DialogTitle>{isOn ? 'Estás desactivando:' : 'Estás activando:'}</DialogTitle>
          <View style={styles.texts}>
            <ZofText fontSize={16} style={styles.text}>
              {carrier && nameOf(carrier).toUpperCase()}
            </ZofText>
            <ZofText fontSize={16} style={styles.text}>
              como medio de envío
            </ZofText>
            <ZofLightText fontSize={15} style={styles.text}>
              {isOn
                ? 'Estás segura?'
                : 'Tené en cuenta que las ventas por enviar con este medio, aún las debes concretar'}
            </ZofLightText>
          </View>
        </>
      )}
    </ActionModal>
  );
}

/**
 * A single offered carrier gives "esta opción"; three give "una de estas 3 opciones".
 */
const choices = (count: number) => (count === 1 ? 'esta opción' : `una de estas ${count} opciones`);

const styles = StyleSheet.create({
  texts: { rowGap: 8, marginTop: 16 },
  text: { textAlign: 'center' },
});
