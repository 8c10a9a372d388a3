/*
 * Presets `MessageInput` for a message of up to 500 characters. While `isLoading` is set the
 * button is disabled as well, even if `disabled` is false, because `sendDisabled` combines the
 * two.
 */
import { MessageInput } from './MessageInput';

interface ReviewMessageInputProps {
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
  onPress: () => unknown;
  disabled?: boolean;
  isLoading?: boolean;
}

export const ReviewMessageInput = ({ onPress, disabled, isLoading, ...rest }: ReviewMessageInputProps) => (
  <MessageInput
    // High enough for the five lines of the longest placeholder.
    height={142}
    maxLength={500}
    contextMenuHidden
    accessibilityLabel="Tu mensaje"
    {...rest}
    sendDisabled={disabled || isLoading}
    sending={isLoading}
    onSend={onPress}
  />
);
