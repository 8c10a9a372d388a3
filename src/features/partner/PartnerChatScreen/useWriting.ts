import { useState } from 'react';
import { useStore } from 'react-redux';
import { useMessage } from '~/blocks/conversation/useMessage';
import type { PickedFile } from '~/platform/file.types';
import { isSameText } from '~/state/comments/messageDeed';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { lastWritten, postPartnerMessage } from '~/state/partner/chatCreators';
import type { WrittenMessage } from '~/state/partner/service';
import type { AppState } from '~/state/store';

interface Lost extends WrittenMessage {
  /** The id of the member's last message before this one. */
  after?: number;
}

/**
 * The message and the file that the member is writing. If sending them fails, they return to their fields. If the
 * message then appears in the chat after all, the fields are emptied.
 */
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
    // The member may have chosen another file meanwhile.
    setFile((since) => since ?? file);
    return false;
  }, !!file);
  const last = useAppSelector((state) => lastWritten(state));
  if (lost && last && last.id !== lost.after && isSameText(last.comment, lost.comment)) {
    setLost(undefined);
    message.setText((text) => (text === lost.comment ? '' : text));
    if (file === lost.attachment) setFile(undefined);
  }
  return { message, file, setFile };
}
