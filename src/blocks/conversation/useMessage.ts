import { useEffect, useEffectEvent } from 'react';
import type { PageRoute } from '~/navigation/openPages';
import type { PickedFile } from '~/platform/file.types';
import { isSameText } from '~/state/comments/messageDeed';
import { isFailure, type Asked, type Outcome } from '~/state/core/ask';
import { workOn } from '../sending/unsent';
import { useSending, type FailureTexts } from '../sending/useSending';

interface Written {
  text: string;
  files: PickedFile[];
}
interface Said {
  id: number;
  text: string;
}
/** `tried`: the text was sent after the message with the id `after`, and nobody knows whether it has arrived. */
interface Draft extends Written {
  tried?: { text: string; after?: number };
}
const nothing: Draft = { text: '', files: [] };

interface Options<Answer> {
  /** The conversation, or what the message is about. */
  to: string;
  /** What the user wants, as for `useSending`. */
  what?: string;
  post: (written: Written) => Promise<Answer>;
  failure?: (last: Answer) => FailureTexts;
  /** Where she finds the text after a failure, if not on this page. */
  page?: PageRoute;
  /** Her last message in the loaded conversation. If it is the one in the field, the field is emptied. */
  last?: Said;
  /** Loads the conversation again, after a message that she had sent from here before she left. */
  refresh?: () => void;
}

/** The message that the user is writing, and the function that sends it. If that fails, it returns to its field. */
export function useMessage<Answer extends Outcome | Asked<unknown>>(options: Options<Answer>) {
  const { to, what = 'enviar tu mensaje', post, failure, page, last } = options;
  const about = `message to ${to}`;
  const { typed, change, forget, send, isSending } = useSending(about, nothing);

  const submit = () => {
    const { text, files } = typed;
    // It leaves the field at once, so that she can write the next one.
    forget();
    const giveBack = (since: Draft): Draft => ({
      text: [text, since.text].filter(Boolean).join('\n'),
      files,
      tried: { text, after: last?.id },
    });
    const posting = post({ text, files }).then((answer) => {
      if (isFailure(answer)) change(giveBack);
      return answer;
    });
    void send(what, posting, { failure, page });
  };

  const hear = useEffectEvent(() => {
    const { text, tried } = typed;
    if (!last || !tried || last.id === tried.after || !isSameText(last.text, tried.text)) return;
    if (text === tried.text) forget();
    else change({ tried: undefined });
  });
  useEffect(() => hear(), [last?.id, typed.tried]);
  const refresh = useEffectEvent(() => options.refresh?.());
  useEffect(() => void workOn(about).sending?.then(() => refresh()), [about]);

  const { text, files } = typed;
  return {
    text,
    setText: (next: string) => change({ text: next }),
    files,
    setFiles: (next: PickedFile[]) => change({ files: next }),
    isSending,
    submit,
  };
}
