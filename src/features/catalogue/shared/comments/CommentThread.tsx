import { memo } from 'react';
import type { CommentRecord } from '~/base/records/comment';
import { flatArr } from '~/base/threads';
import { openNew } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { ProductCommentBubble } from './ProductCommentBubble';

interface CommentThreadProps {
  thread: CommentRecord;
  /** The id of the seller. */
  ownerId: number;
}

/** A question with its replies. The seller can reply if the last comment is by the user who asked. */
export const CommentThread = memo(function CommentThread({ thread, ownerId }: CommentThreadProps) {
  const isSeller = useAppSelector(({ auth }) => auth.user === ownerId);
  const comments = flatArr([thread], 'child_comments');
  const last = comments.at(-1);
  // Without the list of replies it isn't known who wrote the last comment.
  const isWaiting = !!thread.child_comments && last?.author.id === thread.author.id;
  const answer = () =>
    openNew('MessageThreadScreen', {
      parentId: thread.id,
      productImage: thread.product?.main_image?.product_small,
    });
  return comments.map((comment) => (
    <ProductCommentBubble
      key={comment.id}
      item={comment}
      onAnswer={isSeller && isWaiting && comment === last ? answer : undefined}
    />
  ));
});
