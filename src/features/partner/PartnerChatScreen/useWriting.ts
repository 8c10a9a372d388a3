import { useState } from 'react';
import { useMessage } from '~/blocks/conversation/useMessage';
import type { PickedFile } from '~/platform/file.types';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { postPartnerMessage } from '~/state/partner/chatCreators';

/** What she writes, with its file. What didn't arrive stays for another try. */
export function useWriting(relation: number, onFailure: () => void) {
  const dispatch = useAppDispatch();
  const [file, setFile] = useState<PickedFile>();
  const message = useMessage(async (comment) => {
    setFile(undefined);
    const last = await dispatch(postPartnerMessage(relation, { comment, attachment: file }));
    if (!isFailure(last)) return true;
    onFailure();
    // She may have chosen another one already.
    setFile((since) => since ?? file);
    return false;
  });
  return { message, file, setFile };
}
