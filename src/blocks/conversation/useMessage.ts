import { useState } from 'react';

/**
 * The text that the user is writing, and the function that sends it. `send` resolves to whether it succeeded. If
 * not, the text is put back into its field.
 */
export function useMessage(send: (text: string) => Promise<boolean>) {
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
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
