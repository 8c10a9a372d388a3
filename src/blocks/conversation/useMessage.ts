import { useState } from 'react';

/** What somebody writes, and sending it. `send` answers whether it went well: a text that didn't go is in its box again. */
export function useMessage(send: (text: string) => Promise<boolean>) {
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
  const submit = async () => {
    setText('');
    setIsSending(true);
    const isSent = await send(text);
    setIsSending(false);
    // She may be writing the next one already.
    if (!isSent) setText((since) => [text, since].filter(Boolean).join('\n'));
  };
  return { text, setText, isSending, submit };
}
