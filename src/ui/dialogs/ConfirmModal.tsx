/*
 * Asks a question in a `MessageDialog` with up to two stacked buttons below it. It keeps no state:
 * presses go out through `onConfirm` and `onCancel`, and the dialog stays until the caller changes
 * `visible`. The back key runs the same `onCancel` as the second button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { responsiveHeight } from '../theme';
import { MessageDialog } from './MessageDialog';
import { DialogMessage } from './texts';

interface ConfirmModalProps {
  visible: boolean;
  title?: string;
  message?: ReactNode;
  onConfirm?: () => unknown;
  onCancel?: () => void;
  /**
   * An empty text counts as missing here, because the defaults are chosen with `||`.
   */
  confirmText?: string;
  cancelText?: string;
  /**
   * Reaches only the confirm button, so the user can still cancel meanwhile.
   */
  loading?: boolean;
  confirmButton?: boolean;
  hideSecondary?: boolean;
}

/** Asks for a confirmation. The buttons stay visible below a long message. */
export const ConfirmModal = (props: ConfirmModalProps) => {
  // With `confirmButton` false and `hideSecondary` true the footer is `false`, and `DialogFrame`
  // then gives the bottom padding to the content.
  const { confirmButton = true, hideSecondary = false } = props;
  return (
    <MessageDialog
      visible={props.visible}
      onClose={props.onCancel}
      title={props.title}
      widest={320}
      highest={responsiveHeight(80)}
      footer={
        (confirmButton || !hideSecondary) && (
          <View style={styles.buttons}>
            {confirmButton && (
              <PrimaryButton
                text={props.confirmText || 'SI'}
                onPress={props.onConfirm}
                loading={props.loading}
              />
            )}
            {!hideSecondary && (
              <SecondaryButton text={props.cancelText || 'Cancelar'} onPress={props.onCancel} />
            )}
          </View>
        )
      }
    >
      <DialogMessage>{props.message}</DialogMessage>
    </MessageDialog>
  );
};

const styles = StyleSheet.create({ buttons: { rowGap: 10 } });
