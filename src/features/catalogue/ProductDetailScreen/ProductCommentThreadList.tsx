/*
 * Renders comment threads one below the other, with a small loader above them while comments are
 * loading or being sent.
 */
import { StyleSheet, View } from 'react-native';
import type { CommentRecord } from '~/base/records/comment';
import { Loader } from '~/ui/layout/Loader';
import { ThemeColors } from '~/ui/theme';
import { CommentThread } from '../shared/comments/CommentThread';

interface ProductCommentThreadListProps {
  comments?: readonly CommentRecord[];
  /** The id of the seller. */
  owner: number;
  /**
   * Doesn't hide the threads: those already loaded stay in view under the loader.
   */
  isLoading: boolean;
}

/**
 * Undefined comments render no threads. The id as key keeps the existing threads mounted when a
 * new one is put before them.
 */
export const ProductCommentThreadList = ({ comments, owner, isLoading }: ProductCommentThreadListProps) => (
  <>
    {isLoading && (
      <View style={styles.loading}>
        <Loader size="small" color={ThemeColors.black} />
      </View>
    )}
    {comments?.map((thread) => (
      <CommentThread key={thread.id} thread={thread} ownerId={owner} />
    ))}
  </>
);

const styles = StyleSheet.create({ loading: { height: 20, marginTop: 20 } });
