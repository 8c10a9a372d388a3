import { useState } from 'react';
import { useStore } from 'react-redux';
import { useMessage } from '~/blocks/conversation/useMessage';
import type { PickedFile } from '~/platform/file.types';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { findWritten, postPartnerMessage } from '~/state/partner/chatCreators';
import type { WrittenMessage } from '~/state/partner/service';
import type { ChatRow } from '~/state/partner/state';
import type { AppState } from '~/state/store';

interface Lost extends WrittenMessage {
  /** What stood in the chat before. */
  before: ChatRow[];
}

/** What she writes, with its file. What didn't arrive stays for another try; it leaves the box once it is there after all. */
export function useWriting(relation: number, onFailure: (last: Outcome) => void) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const [file, setFile] = useState<PickedFile>();
  const [lost, setLost] = useState<Lost>();
  const message = useMessage(async (comment) => {
    const { comments: before } = store.getState().partner;
    const written = { comment, attachment: file };
    setFile(undefined);
    setLost(undefined);
    const last = await dispatch(postPartnerMessage(relation, written));
    if (!isFailure(last)) return true;
    onFailure(last);
    setLost({ ...written, before });
    // She may have chosen another one already.
    setFile((since) => since ?? file);
    return false;
  });
  const isThere = useAppSelector((state) => !!lost && !!findWritten(state, lost, lost.before));
  if (lost && isThere) {
    setLost(undefined);
    message.setText((text) => (text === lost.comment ? '' : text));
    if (file === lost.attachment) setFile(undefined);
  }
  return { message, file, setFile };
}
