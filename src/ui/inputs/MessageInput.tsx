/*
 * Puts a text field and a row of controls into one bordered box of fixed height. The row exists
 * only if there are `actions` or an `onSend`; otherwise the field fills the box alone. The
 * remaining props go to the field after the defaults, so a caller can override the keyboard or the
 * correction, while `style` is merged over the default style.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainKeyboard } from '~/platform/input';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { fitFontSize, ThemeColors } from '../theme';
import { TextField, type TextFieldProps } from './TextField';

interface MessageInputProps extends TextFieldProps {
  /** The height of the whole box. */
  height: number;
  /** Without `onSend` there is no button. */
  onSend?: () => unknown;
  /**
   * Passed on to the button only: the user can still type while it is set.
   */
  sendDisabled?: boolean;
  /**
   * Becomes the `loading` state of the button. It doesn't set `disabled` here, so a caller that
   * wants both passes `sendDisabled` too, as `ReviewMessageInput` does.
   */
  sending?: boolean;
  /** The colour of the button. */
  color?: string;
  /** Shown before the button, for example to attach files. */
  actions?: ReactNode;
}

/** A text field of several lines with its send button inside. */
export const MessageInput = ({
  height,
  onSend,
  sendDisabled,
  sending,
  color,
  actions,
  style,
  ...rest
}: MessageInputProps) => (
  <View style={[styles.box, { height }]}>
    <TextField
      multiline
      autoCorrect={false}
      keyboardType={plainKeyboard}
      {...rest}
      style={[styles.field, style]}
    />
    {(actions || onSend) && (
      <View style={styles.row}>
        {actions}
        {onSend && (
          <PrimaryButton
            text="Enviar"
            disabled={sendDisabled}
            loading={sending}
            onPress={onSend}
            style={[styles.button, color !== undefined && { backgroundColor: color }]}
            textStyle={styles.buttonText}
          />
        )}
      </View>
    )}
  </View>
);

/**
 * `flex: 1` gives the field the height that the row leaves over.
 */
const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
  },
  field: {
    flex: 1,
    paddingVertical: 6,
    paddingHorizontal: 10,
    fontSize: 15,
    lineHeight: fitFontSize(18),
    textAlignVertical: 'top',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
    paddingBottom: 8,
    paddingRight: 8,
  },
  button: { height: 30, borderRadius: 8 },
  buttonText: { fontSize: 15, color: ThemeColors.white },
});
