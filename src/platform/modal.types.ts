import type { ReactNode } from 'react';

export interface ModalProps {
  visible: boolean;
  /** The spoken name, where no heading says it. */
  label?: string;
  /** What it shows moves in and out by itself, and waits for no fading. */
  moving?: boolean;
  /** The back key was pressed. */
  onRequestClose?: () => void;
  /** What it shows can take the focus now. */
  onShow?: () => void;
  children: ReactNode;
}
