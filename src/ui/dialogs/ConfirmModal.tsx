import type { ReactNode } from 'react';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { Spacer } from '../layout/Spacer';
import { responsiveHeight } from '../theme';
import { MessageDialog } from './MessageDialog';
import { DialogMessage } from './texts';

export interface ConfirmModalProps {
  visible: boolean;
  title?: string;
  message?: ReactNode;
  onConfirm?: () => unknown;
  onCancel?: () => void;
  confirmText?: string;
  cancelText?: string;
  loading?: boolean;
  confirmButton?: boolean;
  hideSecondary?: boolean;
}

export const ConfirmModal = (props: ConfirmModalProps) => (
  <MessageDialog
    visible={props.visible}
    onClose={props.onCancel}
    title={props.title}
    widest={320}
    highest={responsiveHeight(80)}
  >
    <DialogMessage>{props.message}</DialogMessage>
    <Spacer />
    {props.confirmButton !== false && (
      <PrimaryButton text={props.confirmText || 'SI'} onPress={props.onConfirm} loading={props.loading} />
    )}
    {!props.hideSecondary && (
      <>
        <Spacer />
        <SecondaryButton text={props.cancelText || 'Cancelar'} onPress={props.onCancel} />
      </>
    )}
  </MessageDialog>
);
