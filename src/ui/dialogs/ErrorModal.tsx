/*
 * Shows an error in a `MessageDialog`, with default texts for a missing or empty title and
 * message. The "OK" button and the back key both call `onClose`, and the caller then hides the
 * dialog.
 */
import type { ReactNode } from 'react';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { MessageDialog } from './MessageDialog';
import { DialogMessage } from './texts';

export interface ErrorModalProps {
  visible: boolean;
  onClose?: () => void;
  title?: string;
  message?: ReactNode;
  /** Shown below the message. */
  extra?: ReactNode;
  /**
   * Only an explicit `false` removes the button; undefined keeps it.
   */
  showPrimaryButton?: boolean;
}

export const ErrorModal = (props: ErrorModalProps) => (
  <MessageDialog
    visible={props.visible}
    onClose={props.onClose}
    title={props.title || 'Ups!'}
    widest={320}
    footer={props.showPrimaryButton !== false && <PrimaryButton text="OK" onPress={props.onClose} />}
  >
    <DialogMessage>{props.message || 'Algo salió mal, por favor intenta nuevamente.'}</DialogMessage>
    {props.extra ? <DialogMessage>{props.extra}</DialogMessage> : null}
  </MessageDialog>
);
