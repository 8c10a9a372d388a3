import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { cardWidth, DialogFrame } from './DialogFrame';
import { DialogTitle } from './texts';

interface MessageDialogProps {
  visible: boolean;
  onClose?: () => void;
  title?: string;
  widest: number;
  highest?: number;
  footer?: ReactNode;
  children: ReactNode;
}

/** A title over a message: errors, notices and questions. */
export const MessageDialog = ({ title, widest, highest, ...rest }: MessageDialogProps) => (
  <DialogFrame
    {...rest}
    style={[styles.card, { width: cardWidth(widest), maxHeight: highest }]}
    header={title ? <DialogTitle>{title}</DialogTitle> : null}
  />
);

const styles = StyleSheet.create({ card: { padding: 20 } });
