/*
 * Shows a notice with a single "OK" button, which calls the same `onClose` as the back key. The
 * caller hides the dialog through `visible`.
 */
import type { ReactNode } from 'react';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { MessageDialog } from './MessageDialog';
import { DialogMessage } from './texts';

interface InfoModalProps {
  visible: boolean;
  onClose?: () => void;
  title?: string;
  message?: ReactNode;
}

export const InfoModal = ({ message, ...rest }: InfoModalProps) => (
  <MessageDialog {...rest} widest={350} footer={<PrimaryButton text="OK" onPress={rest.onClose} />}>
    <DialogMessage>{message}</DialogMessage>
  </MessageDialog>
);
