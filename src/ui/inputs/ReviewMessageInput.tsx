import { useState } from 'react';
import { MessageInput } from './MessageInput';

interface ReviewMessageInputProps {
  placeholder?: string;
  onPress: (text: string) => unknown;
  isLoading?: boolean;
  /** The chosen stars. With 0 the button is disabled. Undefined where no stars are asked for. */
  stars?: number;
}

export function ReviewMessageInput({ placeholder, onPress, isLoading, stars }: ReviewMessageInputProps) {
  const [text, setText] = useState('');
  return (
    <MessageInput
      // High enough for the five lines of the longest placeholder.
      height={142}
      maxLength={500}
      contextMenuHidden
      accessibilityLabel="Tu mensaje"
      placeholder={placeholder}
      value={text}
      onChangeText={setText}
      sendDisabled={!text || isLoading || stars === 0}
      sending={isLoading}
      onSend={() => onPress(text)}
    />
  );
}
