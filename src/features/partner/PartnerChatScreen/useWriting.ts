import { useMessage } from '~/blocks/conversation/useMessage';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { lastWritten, postPartnerMessage } from '~/state/partner/chatCreators';

/** The message that the member is writing, which can have one file. */
export function useWriting(relation: number) {
  const dispatch = useAppDispatch();
  const own = useAppSelector((state) => lastWritten(state));
  return useMessage({
    to: `agreement ${relation}`,
    post: ({ text, files: [attachment] }) =>
      dispatch(postPartnerMessage(relation, { comment: text, attachment })),
    last: own && { id: own.id, text: own.comment },
  });
}
