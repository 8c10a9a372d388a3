/*
 * Draws the two dialogs of a withdrawal and checks the amount while it is typed. The parent owns
 * the text and the visibility of both. Each render strips the grouping from the text and checks
 * the digits: the result disables the button immediately, but is shown as an error only once the
 * typing pauses.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { formatCurrency, ungroup } from '~/base/money';
import { terms } from '~/base/terms';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogTitle } from '~/ui/dialogs/texts';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import type { FieldRef } from '~/ui/inputs/TextField';
import { useHasPaused } from '~/ui/inputs/useCheckedForm';
import { ZofLightText, ZofText } from '~/ui/text';
import { amountError } from './useWithdrawal';

interface WithdrawalModalProps {
  /** The amount that can be withdrawn. */
  amount: number;
  /** The amount as the user has typed it. */
  text: string;
  onType: (text: string) => void;
  visible: boolean;
  onClose: () => void;
  /** Gets the digits of the amount. */
  onWithdraw: (amount: string) => unknown;
  /**
   * Independent of `visible`, so the caller must see to it that only one of the two is true.
   */
  inProcessVisible: boolean;
  onCloseInProcess: () => void;
}

/** Two dialogs: one asks how much to withdraw, the other says that a withdrawal is already in process. */
export function WithdrawalModal({ amount, text, visible, onClose, ...props }: WithdrawalModalProps) {
  // Used to focus the field in onShow, when the dialog is on the screen.
  const field = useRef<FieldRef>(null);
  // The user may type 1.500, but 1500 is what gets checked and sent.
  const digits = ungroup(text);
  const error = amountError(digits, amount);
  // The hook comes first in the condition because it must run on every render. After `&&` it would
  // be skipped for an empty text, which breaks the rules of hooks. An empty text disables the
  // button without showing an error.
  const isTold = useHasPaused(text) && !!text && !!error;
  // Closes the dialog before sending, so that it doesn't stay open over the PIN page or the dialog
  // that reports the result. The text isn't cleared: it belongs to the parent and is there again
  // if the user retries.
  const withdraw = () => {
    onClose();
    void props.onWithdraw(digits);
  };
  return (
    <>
      <DialogModal
        visible={visible}
        onClose={onClose}
        onShow={() => field.current?.focus()}
        primaryActionText="RETIRAR"
        disablePrimaryAction={!!error}
        onPrimaryAction={withdraw}
        secondaryActionText="Cancelar"
        onSecondaryAction={onClose}
      >
        <DialogTitle>Qué monto querés retirar?</DialogTitle>
        <ZofText fontSize={16} style={styles.available}>
          Disponible: ${formatCurrency(amount)}
        </ZofText>
        <LabeledTextInput
          inputRef={field}
          accessibilityLabel="Monto"
          keyboardType="number-pad"
          value={text}
          error={isTold ? error : undefined}
          onChangeText={props.onType}
        />
        {!isTold && (
          <ZofText fontSize={12} style={styles.hint}>
            Ingresá un número mayor a ${terms.leastWithdrawal}, sin decimales ni signos.
          </ZofText>
        )}
      </DialogModal>
      <DialogModal
        visible={props.inProcessVisible}
        onClose={props.onCloseInProcess}
        primaryActionText="OK!"
        onPrimaryAction={props.onCloseInProcess}
        hideSecondaryAction
      >
        <DialogTitle>Ya tenés un retiro solicitado.</DialogTitle>
        <ZofLightText fontSize={16} style={styles.notice}>
          {'Estamos gestionando tu pago.\nTe vamos a avisar cuando esté listo!'}
        </ZofLightText>
      </DialogModal>
    </>
  );
}

/**
 * `hint` is for the general instruction, which gives way to the specific error so that the two
 * never appear together.
 */
const styles = StyleSheet.create({
  available: { marginTop: 16, textAlign: 'center' },
  hint: { color: 'rgb(168, 166, 166)' },
  notice: { marginTop: 16, textAlign: 'center' },
});
