import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainKeyboard } from '~/platform/input';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { fitFontSize, ThemeColors } from '../theme';
import { TextField } from './TextField';

interface ReviewMessageInputProps {
  placeholder?: string;
  onPress: (text: string) => unknown;
  isLoading?: boolean;
  /** 0 keeps the button off; absent asks for none. */
  stars?: number;
}

export function ReviewMessageInput({ placeholder, onPress, isLoading, stars }: ReviewMessageInputProps) {
  const [text, setText] = useState('');
  return (
    <View style={styles.box}>
      <TextField
        multiline
        numberOfLines={4}
        maxLength={500}
        contextMenuHidden
        autoCorrect={false}
        keyboardType={plainKeyboard}
        placeholder={placeholder}
        value={text}
        onChangeText={setText}
        style={styles.input}
      />
      <PrimaryButton
        text="Enviar"
        disabled={!text || isLoading || stars === 0}
        onPress={() => onPress(text)}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    // Five lines of the longest hint.
    height: 142,
    paddingBottom: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
  },
  input: {
    flex: 1,
    paddingVertical: 6,
    paddingHorizontal: 10,
    fontSize: 15,
    lineHeight: fitFontSize(18),
    textAlignVertical: 'top',
  },
  button: { alignSelf: 'flex-end', height: 30, marginRight: 15, borderRadius: 8 },
  buttonText: { fontSize: 15, color: ThemeColors.white },
});
