/*
 * Draws the step in which the user writes what she dislikes, below the motive she has chosen. It
 * keeps no state: text and motive come in as props and changes go out through the callbacks, so
 * the text survives a trip back to the motives.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { DialogTitle } from '~/ui/dialogs/texts';
import { Spacer } from '~/ui/layout/Spacer';
import { TextField } from '~/ui/inputs/TextField';
import { MotiveRow } from './MotiveChoice';
import type { Motive } from './labels';

interface CommentProps {
  /**
   * While this is null, the row of the motive is left out.
   */
  motive: Motive | null;
  /** Called when the user wants to choose another motive. */
  onChange: () => void;
  text: string;
  onText: (text: string) => void;
}

export const Comment = ({ motive, onChange, text, onText }: CommentProps) => (
  <View>
    <DialogTitle>Dejanos tu comentario para que sigamos mejorando!</DialogTitle>
    <Spacer />
    {motive && <MotiveRow motive={motive} selected />}
    <UnderlinedLinkButton text="Cambiar" onPress={onChange} />
    <TextField
      multiline
      autoFocus
      accessibilityLabel="Comentario"
      placeholder="Escribí acá"
      value={text}
      onChangeText={onText}
      style={styles.field}
    />
  </View>
);

/**
 * Android would otherwise centre the text of a multiline field vertically.
 */
const styles = StyleSheet.create({
  field: {
    height: 150,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'grey',
    borderRadius: 10,
    fontSize: 18,
    textAlignVertical: 'top',
  },
});
