import { useHeaderHeight } from '@react-navigation/elements';
import { useCallback, useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import type { CommentRecord } from '~/base/records/comment';
import { useParams } from '~/navigation/useParams';
import { onIOS } from '~/platform/device';
import { useAppSelector } from '~/state/hooks';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List, type ListRef } from '~/ui/list/List';
import { ThemeColors } from '~/ui/theme';
import { CommentBox } from '~/blocks/comments/CommentBox';
import { CommentThread } from '~/blocks/comments/CommentThread';
import { useCommentBox } from '~/blocks/comments/useCommentBox';
import { ProductSummary } from './ProductSummary';
import { useProductComments } from './useProductComments';

const failure = {
  title: 'Ups!',
  message: 'Se produjo un error agregando el nuevo comentario. Volvé a intentarlo más tarde',
};

function Comments({ productId }: { productId: Id }) {
  const { userId } = useParams<'ProductComments'>();
  const list = useRef<ListRef<CommentRecord>>(null);
  const box = useCommentBox(productId, {
    failure,
    onSent: () => list.current?.scrollToOffset({ offset: 0 }),
  });
  const { product, hasFailed, retry, ...comments } = useProductComments(productId, box.showFailure);
  const isSeller = useAppSelector(({ auth }) => auth.user === userId);
  const headerHeight = useHeaderHeight();

  const ownerId = product?.user.id;
  const renderItem = useCallback(
    ({ item }: { item: CommentRecord }) => <CommentThread thread={item} ownerId={ownerId!} />,
    [ownerId],
  );
  if (!product) return hasFailed ? <RetryNotice onRetry={retry} /> : <Loader />;
  return (
    <KeyboardAvoidingView
      behavior={onIOS ? 'padding' : undefined}
      keyboardVerticalOffset={headerHeight}
      style={styles.page}
    >
      <ProductSummary product={product} />
      <List
        ref={list}
        data={product.comments?.items ?? (hasFailed ? [] : undefined)}
        renderItem={renderItem}
        loading={comments.isLoading || box.isSending}
        onEndReached={comments.loadMore}
        automaticallyAdjustKeyboardInsets={false}
        ListEmptyComponent={hasFailed ? <RetryNotice onRetry={retry} /> : undefined}
        style={styles.list}
        contentContainerStyle={styles.threads}
      />
      {!isSeller && (
        <View style={styles.box}>
          <CommentBox box={box} height={90} isLoading={comments.isLoading} />
        </View>
      )}
      {box.errorDialog}
    </KeyboardAvoidingView>
  );
}

/** Every question about a product, and a place for one's own. */
export default function ProductComments() {
  const { productId } = useParams<'ProductComments'>();
  useHeader({ title: 'Comentarios', right: ShopButtons });
  return (
    <ScreenSafeArea style={styles.screen}>
      {productId !== undefined && <Comments key={productId} productId={productId} />}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundColor },
  page: { flex: 1 },
  list: { flex: 1 },
  threads: { paddingHorizontal: 24, paddingBottom: 16 },
  box: { paddingVertical: 10, paddingHorizontal: 24 },
});
