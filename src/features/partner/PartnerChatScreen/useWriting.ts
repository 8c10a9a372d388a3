import { useState } from 'react';
import { useStore } from 'react-redux';
import { useMessage } from '~/blocks/conversation/useMessage';
import type { PickedFile } from '~/platform/file.types';
import { isSameText } from '~/state/comments/said';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { lastWritten, postPartnerMessage } from '~/state/partner/chatCreators';
import type { WrittenMessage } from '~/state/partner/service';
import type { AppState } from '~/state/store';

interface Lost extends WrittenMessage {
  /** Her last message before it. */
  after?: number;
}

/** What she writes, with its file. What didn't arrive stays for another try; it leaves the box once it is there after all. */
export function useWriting(relation: number, onFailure: (last: Outcome) => void) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const [file, setFile] = useState<PickedFile>();
  const [lost, setLost] = useState<Lost>();
  const message = useMessage(async (comment) => {
    const after = lastWritten(store.getState())?.id;
    const written = { comment, attachment: file };
    setFile(undefined);
    setLost(undefined);
    const last = await dispatch(postPartnerMessage(relation, written));
    if (!isFailure(last)) return true;
    onFailure(last);
    setLost({ ...written, after });
    // She may have chosen another one already.
    setFile((since) => since ?? file);
    return false;
  });
  const last = useAppSelector((state) => lastWritten(state));
  if (lost && last && last.id !== lost.after && isSameText(last.comment, lost.comment)) {
    setLost(undefined);
    message.setText((text) => (text === lost.comment ? '' : text));
    if (file === lost.attachment) setFile(undefined);
  }
  return { message, file, setFile };
}
