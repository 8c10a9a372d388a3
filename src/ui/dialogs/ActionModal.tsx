/*
 * Puts its children into a `DialogFrame` and builds a footer with up to two buttons. A button
 * exists only if its text is given, and without both texts no `Footer` is created. `Footer` gets
 * the same props as the dialog and arranges the buttons side by side or stacked.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { ThemeColors } from '../theme';
import { DialogFrame } from './DialogFrame';

interface ActionModalProps {
  visible: boolean;
  onClose?: () => void;
  /**
   * Removes the dismiss icon and the padding of 36 that keeps the content below it. The frame
   * still gets `onClose`.
   */
  noClose?: boolean;
  primaryActionText?: string;
  onPrimaryAction?: () => unknown;
  primaryActionDisabled?: boolean;
  closeText?: string;
  /** Called by the second button instead of `onClose`. */
  onSecundaryAction?: () => unknown;
  /**
   * Shows the spinner in the main button and disables the closing one. The dismiss icon doesn't
   * depend on it.
   */
  loading?: boolean;
  /** Uses the colours of the partner programme. */
  partner?: boolean;
  /** Puts the buttons side by side. */
  row?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The style of the area around the buttons. */
  footerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A question or a notice, with a red button and a button that closes it. */
export const ActionModal = (props: ActionModalProps) => (
  <DialogFrame
    visible={props.visible}
    onClose={props.onClose}
    dismissIcon={!props.noClose}
    style={[!props.noClose && styles.belowIcon, props.style]}
    footer={(props.primaryActionText || props.closeText) && <Footer {...props} />}
  >
    {props.children}
  </DialogFrame>
);

function Footer({ row = false, loading = false, partner, ...props }: ActionModalProps) {
  // `PrimaryButton` applies `style` before its disabled grey, so a disabled button is grey in the
  // partner colours too.
  const primary = props.primaryActionText ? (
    <PrimaryButton
      text={props.primaryActionText}
      onPress={props.onPrimaryAction}
      loading={loading}
      disabled={props.primaryActionDisabled}
      style={[row && styles.rowButton, partner && styles.partner]}
    />
  ) : null;
  // With `onSecundaryAction` set, a press doesn't call `onClose`, so that handler has to close the
  // dialog itself if it should close.
  const close = props.closeText ? (
    <PrimaryButton
      text={props.closeText}
      onPress={props.onSecundaryAction ?? props.onClose}
      disabled={loading}
      style={row ? [styles.rowButton, styles.outlined] : styles.dark}
      textStyle={row && styles.black}
    />
  ) : null;
  // In a row the closing button comes first, stacked it comes below the main one. The two
  // conditions exclude each other, so it is never drawn twice.
  return (
    <View style={[styles.footer, row && styles.row, props.footerStyle]}>
      {row && close}
      {primary}
      {!row && close}
    </View>
  );
}

const styles = StyleSheet.create({
  belowIcon: { paddingTop: 36 },
  footer: { marginTop: 10, rowGap: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', columnGap: 10 },
  rowButton: { flexShrink: 1 },
  partner: { backgroundColor: ThemeColors.zofResellersReceiver },
  dark: { backgroundColor: ThemeColors.darkGrey },
  outlined: { borderWidth: 1, borderColor: ThemeColors.zofRed, backgroundColor: ThemeColors.white },
  black: { color: ThemeColors.black },
});
