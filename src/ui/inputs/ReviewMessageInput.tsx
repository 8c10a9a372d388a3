import { useState } from 'react';
import { MessageInput } from './MessageInput';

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
    <MessageInput
      // Five lines of the longest hint.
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
