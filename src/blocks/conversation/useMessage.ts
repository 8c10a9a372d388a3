import { useState } from 'react';
import { useLeavingQuestion } from '../useLeavingQuestion';

/**
 * The text that the user is writing, and the function that sends it. `send` resolves to whether it succeeded. If
 * not, the text is put back into its field. `hasFiles`: whether the message has files, which she would lose too.
 */
export function useMessage(send: (text: string) => Promise<boolean>, hasFiles = false) {
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
  useLeavingQuestion(!!text.trim() || hasFiles);
  const submit = async () => {
    setText('');
    setIsSending(true);
    const isSent = await send(text);
    setIsSending(false);
    // The user may have begun to write the next message.
    if (!isSent) setText((since) => [text, since].filter(Boolean).join('\n'));
  };
  return { text, setText, isSending, submit };
}
