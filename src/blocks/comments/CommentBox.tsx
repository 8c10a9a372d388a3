/*
 * Draws the field for a comment on a product, with a send button beside it. It keeps no state:
 * text, sending flag and actions come from `useCommentBox`, which the parent calls and passes in
 * as `box`. The button appears once the text holds more than white space. As the hook empties the
 * text when it sends, the button goes away then, and comes back disabled if the user types the
 * next comment before the answer.
 */
import { StyleSheet, View } from 'react-native';
import { plainKeyboard } from '~/platform/input';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { TextField } from '~/ui/inputs/TextField';
import { fitFontSize, ThemeColors } from '~/ui/theme';
import type { useCommentBox } from './useCommentBox';

interface CommentBoxProps {
  /**
   * Tied to the hook's return type, so a change there shows up here as a type error.
   */
  box: ReturnType<typeof useCommentBox>;
  height: number;
  /** The comments are on their way: nothing can be added to them yet. */
  isLoading: boolean;
}

export const CommentBox = ({ box, height, isLoading }: CommentBoxProps) => (
  <View style={[styles.box, { height }]}>
    <TextField
      multiline
      accessibilityLabel="Tu comentario"
      placeholder={
        'Escribí tu comentario sobre el producto.\n\nNo incluyas datos del contacto ni links o tu\npregunta será bloqueada'
      }
      keyboardType={plainKeyboard}
      autoCorrect={false}
      value={box.text}
      onChangeText={box.setText}
      style={styles.field}
    />
    {!!box.text.trim() && (
      <PrimaryButton
        text="Enviar"
        disabled={box.isSending || isLoading}
        onPress={box.send}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    )}
  </View>
);

/**
 * The field fills the box's height, while the button sits at the bottom right.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 8,
    paddingHorizontal: 10,
    // The hint's longest line has to fit.
    fontSize: 13,
    lineHeight: fitFontSize(17),
    textAlignVertical: 'top',
  },
  button: { height: 30, minWidth: 72, margin: 8, marginLeft: 0, borderRadius: 8 },
  buttonText: { fontSize: 15, color: ThemeColors.white },
});
