/*
 * Lays out a modal with an optional title, an optional text and the content that the caller passes
 * in. Visibility and closing stay with the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface LabelDialogProps {
  visible: boolean;
  onClose: () => void;
  /**
   * An empty title or text is treated like a missing one, so no blank line with its margin is
   * left.
   */
  title?: string;
  text?: string;
  /** The buttons, and more texts above them. */
  children: ReactNode;
}

/** A dialog that the seller sees before she gets a shipping label. */
export const LabelDialog = ({ visible, onClose, title, text, children }: LabelDialogProps) => (
  <ActionModal visible={visible} onClose={onClose}>
    {!!title && (
      <ZofBoldText fontSize={17} accessibilityRole="header" style={styles.title}>
        {title}
      </ZofBoldText>
    )}
    {!!text && <DialogText>{text}</DialogText>}
    {children}
  </ActionModal>
);

/**
 * Exported so that callers can add lines among the children that look the same as the text prop.
 * BeforeLabel shows the name and the address this way.
 */
export const DialogText = ({ children }: { children: ReactNode }) => (
  <ZofMediumText fontSize={16} style={styles.text}>
    {children}
  </ZofMediumText>
);

const styles = StyleSheet.create({
  title: { marginBottom: 14, color: ThemeColors.zofRed, textAlign: 'center' },
  text: { marginBottom: 16, textAlign: 'center' },
});
