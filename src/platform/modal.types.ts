import type { ReactNode } from 'react';

export interface ModalProps {
  visible: boolean;
  /** The back key was pressed. */
  onRequestClose?: () => void;
  /** What it shows can take the focus now. */
  onShow?: () => void;
  children: ReactNode;
}
