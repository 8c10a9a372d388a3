/*
 * Lets the user type an order number or declare with a checkbox that she has none. Both choices
 * travel through the same `value`: the checkbox writes `NO_ORDER` into it, which the form's
 * validation accepts in place of eight digits. The only state kept here is whether the advice
 * dialog is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { NO_ORDER } from './fields';
import { TicketField } from './TicketField';

interface OrderFieldProps {
  /**
   * Either what the user has typed, `NO_ORDER`, or an empty string.
   */
  value: string;
  onChange: (order: string) => void;
  error?: string;
}

/** The number of the order that the ticket is about. If the user says that she has none, a dialog asks her to check. */
export function OrderField({ value, onChange, error }: OrderFieldProps) {
  const [isAdvised, setAdvised] = useState(false);
  // Derived from the value rather than stored, so the checkbox can't disagree with the field. If
  // the user edits the text "No Aplica", it no longer matches and the box is unchecked by itself.
  const hasNone = value === NO_ORDER;
  const toggle = () => {
    // Checking the box replaces a typed number, and unchecking it doesn't bring the number back:
    // "10022980" becomes "No Aplica" and then an empty string.
    onChange(hasNone ? '' : NO_ORDER);
    // `hasNone` is still the value from before the press, so the dialog opens when the box is
    // being checked and not when it is being unchecked.
    setAdvised(!hasNone);
  };
  const close = () => setAdvised(false);
  return (
    <View>
      <TicketField
        label="N° de Pedido"
        keyboardType="number-pad"
        value={value}
        onChangeText={onChange}
        error={error}
        aside={
          <Press
            accessibilityRole="checkbox"
            aria-checked={hasNone}
            onPress={toggle}
            hitSlop={7}
            style={[styles.box, hasNone && styles.chosen]}
          >
            <ZofText fontSize={13} style={hasNone && styles.white}>
              No tengo número
            </ZofText>
          </Press>
        }
      />
      <DialogModal
        visible={isAdvised}
        onClose={close}
        center
        noClose
        primaryActionText="Ok"
        onPrimaryAction={close}
        hideSecondaryAction
      >
        <ZofBoldText fontSize={16} style={styles.title}>
          IMPORTANTE!
        </ZofBoldText>
        <ZofText fontSize={16} style={styles.advice}>
          Te recomendamos que si existe un pedido relacionado a tu consulta nos indiques el número. Así va a
          ser más fácil ayudarte!
        </ZofText>
      </DialogModal>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
  },
  chosen: { backgroundColor: ThemeColors.fontColorGray },
  white: { color: ThemeColors.white },
  title: { marginBottom: 10, color: ThemeColors.zofRed, textAlign: 'center' },
  advice: { textAlign: 'center' },
});
