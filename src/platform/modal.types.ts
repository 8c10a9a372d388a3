import type { ReactNode } from 'react';

export interface ModalProps {
  visible: boolean;
  /** The back key was pressed. */
  onRequestClose?: () => void;
  /** What it shows can take the focus now. */
  onShow?: () => void;
  /** Comes and goes at once without it. */
  fades?: boolean;
  /** Where the system lays its keyboard over the window, what is shown makes room for it. */
  avoidsKeyboard?: boolean;
  children: ReactNode;
}
