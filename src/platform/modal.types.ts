import type { ReactNode } from 'react';

export interface ModalProps {
  visible: boolean;
  /** The accessible name, for a dialog without a heading. */
  label?: string;
  /** The content has its own animation for opening and closing, so the modal doesn't fade. */
  moving?: boolean;
  /** The back key was pressed. */
  onRequestClose?: () => void;
  /** Called when the modal is open, so that a field inside can get the focus. */
  onShow?: () => void;
  children: ReactNode;
}
