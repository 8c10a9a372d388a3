import type { ReactNode } from 'react';

export interface ModalProps {
  visible: boolean;
  /** The back key was pressed. */
  onRequestClose?: () => void;
  /** What it shows can take the focus now. */
  onShow?: () => void;
  /** On which phones its content makes room for the keyboard. A browser moves the page itself. */
  avoidsKeyboard?: 'ios' | 'all';
  children: ReactNode;
}
