/*
 * Gives `DialogFrame` a width and a title that stays above the scrolling message.
 */
import type { ReactNode } from 'react';
import { cardWidth, DialogFrame } from './DialogFrame';
import { DialogTitle } from './texts';

interface MessageDialogProps {
  visible: boolean;
  onClose?: () => void;
  title?: string;
  /**
   * The card gets narrower in a small window: 320 becomes 300 if the window is 340 wide.
   */
  widest: number;
  /**
   * Without it only the window limits the height.
   */
  highest?: number;
  footer?: ReactNode;
  children: ReactNode;
}

/** A title over a message: errors, notices and questions. */
export const MessageDialog = ({ title, widest, highest, ...rest }: MessageDialogProps) => (
  <DialogFrame
    {...rest}
    style={{ width: cardWidth(widest), maxHeight: highest }}
    header={title ? <DialogTitle>{title}</DialogTitle> : null}
  />
);
