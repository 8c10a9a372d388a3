/*
 * Wraps any children in a `DialogFrame` and builds the footer from the button props. `DialogModal`
 * decides about the close icon and whether there is a footer at all, and `Buttons` lays out and
 * colours what is in it. No press hides the dialog by itself: the handlers run, and the caller
 * changes `visible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { ThemeColors } from '../theme';
import { DialogFrame } from './DialogFrame';

export interface DialogModalProps {
  visible: boolean;
  onClose?: () => void;
  /** Called when the dialog is open, so that a field inside can get the focus. */
  onShow?: () => void;
  /**
   * Removes only the icon and the extra space above the content. The back key still calls
   * `onClose`.
   */
  noClose?: boolean;
  /**
   * Without a text the button is still there, but empty. Use `hidePrimaryAction` to leave it out.
   */
  primaryActionText?: string;
  onPrimaryAction?: () => unknown;
  /**
   * The footer disappears only if `hideSecondaryAction` is set too. One flag alone leaves the
   * other button in place.
   */
  hidePrimaryAction?: boolean;
  disablePrimaryAction?: boolean;
  secondaryActionText?: string;
  onSecondaryAction?: () => unknown;
  hideSecondaryAction?: boolean;
  /**
   * Goes to the primary button as its loading state and disables the secondary one. The close icon
   * and the back key keep working.
   */
  loading?: boolean;
  /** Puts the buttons side by side. */
  rowButtons?: boolean;
  /** Uses the colours of the partner programme. */
  partner?: boolean;
  /** Centres the children horizontally. */
  center?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A dialog for any content, with up to two buttons below it. */
export const DialogModal = (props: DialogModalProps) => (
  <DialogFrame
    visible={props.visible}
    onClose={props.onClose}
    onShow={props.onShow}
    dismissIcon={!props.noClose}
    style={[!props.noClose && styles.belowIcon, props.style]}
    contentStyle={props.center && styles.center}
    footer={!(props.hidePrimaryAction && props.hideSecondaryAction) && <Buttons {...props} />}
  >
    {props.children}
  </DialogFrame>
);

/**
 * For partners the looks are swapped: the primary button is outlined and the secondary one is
 * filled. Their own margins of 10 then replace the gap of `apart`. In a row `inRow` comes later in
 * the style list and sets the side margins to 5, while those above and below stay 10.
 */
function Buttons({ loading = false, partner, rowButtons, ...props }: DialogModalProps) {
  return (
    <View style={[styles.buttons, !partner && styles.apart, rowButtons && styles.row]}>
      {!props.hidePrimaryAction && (
        <PrimaryButton
          text={props.primaryActionText ?? ''}
          onPress={props.onPrimaryAction}
          loading={loading}
          disabled={props.disablePrimaryAction}
          style={[partner && styles.outlined, rowButtons && styles.inRow]}
          textStyle={partner && styles.outlinedText}
          loaderColor={partner ? ThemeColors.zofResellersReceiver : undefined}
        />
      )}
      {!props.hideSecondaryAction && (
        <SecondaryButton
          text={props.secondaryActionText ?? ''}
          onPress={props.onSecondaryAction}
          disabled={loading}
          style={[partner && styles.filled, rowButtons && styles.inRow]}
          textStyle={partner && styles.filledText}
        />
      )}
    </View>
  );
}

/**
 * The picture in the close icon is 25 high in the middle of an area of 44, so it ends 34.5 below
 * the card's edge. The top padding of 36 in `belowIcon` keeps the content just clear of it.
 */
const styles = StyleSheet.create({
  belowIcon: { paddingTop: 36 },
  center: { alignItems: 'center' },
  buttons: { marginTop: 10 },
  apart: { gap: 10 },
  row: { flexDirection: 'row' },
  inRow: { flexGrow: 1, marginHorizontal: 5 },
  outlined: {
    margin: 10,
    borderWidth: 1.5,
    borderColor: ThemeColors.zofResellersReceiver,
    backgroundColor: ThemeColors.white,
  },
  outlinedText: { color: ThemeColors.zofResellersReceiver },
  filled: { margin: 10, backgroundColor: ThemeColors.zofResellersReceiver },
  filledText: { fontSize: 14 },
});
