/*
 * Shows a product's comments as an endless list below a summary of the product, with a field for
 * those who may ask. The route's id leads to the product, and only once that is there does
 * `Comments` mount and start paging. The rows live in the store: `usePages` decides when to ask
 * and for how many, and the callbacks here turn that into an offset and judge whether more can
 * follow.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import type { CommentRecord } from '~/base/records/comment';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { PagedList } from '~/blocks/pages/PagedList';
import { usePages } from '~/blocks/pages/usePages';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useParams } from '~/navigation/useParams';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getProductComments } from '~/state/product/creators';
import type { SelectedProduct } from '~/state/product/state';
import { useHeader } from '~/ui/header/useHeader';
import { AboveKeyboard } from '~/ui/layout/AboveKeyboard';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import type { ListRef } from '~/ui/list/List';
import { ThemeColors } from '~/ui/theme';
import { CommentBox } from '../shared/comments/CommentBox';
import { CommentThread } from '../shared/comments/CommentThread';
import { takesComments } from '../shared/comments/takesComments';
import { commentFailure, useCommentBox } from '../shared/comments/useCommentBox';
import { ProductGone } from '../shared/ProductGone';
import { useProduct } from '../shared/useProduct';
import { ProductSummary } from './ProductSummary';

const PAGE = 4;

/**
 * Also used for a further page that fails to load, not just for a comment that fails to be sent.
 */
const failure = commentFailure({
  title: 'Ups!',
  message: 'Se produjo un error agregando el nuevo comentario. Volvé a intentarlo más tarde',
});

function Comments({ product }: { product: SelectedProduct }) {
  const { id, user, comments } = product;
  const dispatch = useAppDispatch();
  // Computed from the product and the viewer, so the field comes or goes when the user signs in or
  // out.
  const canAsk = useAppSelector(({ auth }) => takesComments(product, auth.user));
  // Lets the box scroll the list back to its top after sending, where the new comment stands.
  const list = useRef<ListRef<CommentRecord>>(null);
  const error = useErrorDialog();
  const box = useCommentBox(id, { failure, onSent: () => list.current?.scrollToOffset({ offset: 0 }) });
  const pages = usePages({
    // The next offset comes from the store, because each comment that the user adds moves the others by one.
    ask: async (_, append, rows) => {
      // Without `append` the list begins at 0, whatever the store says. The same happens while the
      // store has no `next`, as when it holds only the user's own comment.
      const offset = (append && comments?.next) || 0;
      // `!append` asks for the held comments to be replaced. Without it, a reload would meet rows
      // that are already there.
      const last = await dispatch(getProductComments(id, rows, offset, !append));
      // The dialog is only for further pages, where the rows already on display stay in view. A
      // failed first load is handed back to `usePages` through the returned action.
      if (append && isFailure(last)) error.tell(last, failure(last));
      return last;
    },
    // Compares with the rows asked for, not with `PAGE`, because a return to the page can ask for
    // 8 at once. Then 8 rows mean that more may follow, and 7 mean the end.
    hasMore: (last, rows) => getProductComments.done.match(last) && last.payload.data.length === rows,
    held: comments?.items.length ?? 0,
    size: PAGE,
    // The page of the product, which may have been open meanwhile, leaves only its few comments in the store.
    reload: 'visits',
  });
  // Stays the same function while the seller is the same, so a keystroke in the box gives the list
  // no reason to render its rows again.
  const renderItem = useCallback(
    ({ item }: { item: CommentRecord }) => <CommentThread thread={item} ownerId={user.id} />,
    [user.id],
  );
  return (
    <AboveKeyboard>
      <ProductSummary product={product} />
      <PagedList
        ref={list}
        pages={pages}
        data={comments?.items}
        renderItem={renderItem}
        automaticallyAdjustKeyboardInsets={false}
        style={styles.list}
        contentContainerStyle={styles.threads}
      />
      {canAsk && (
        <View style={styles.box}>
          <CommentBox box={box} height={112} isLoading={pages.running !== null} />
        </View>
      )}
      {error.dialog}
    </AboveKeyboard>
  );
}

/**
 * `isGone` is checked first, since a product that no longer exists is worth no retry. `Ready` gets
 * the remaining state of the request and calls its child with a loaded product, so `Comments`
 * never has to handle a missing one.
 */
function ProductPage({ productId }: { productId: Id }) {
  const { product, isGone, ...asked } = useProduct(productId);
  if (isGone) return <ProductGone />;
  return <Ready of={{ ...asked, answer: product }}>{(loaded) => <Comments product={loaded} />}</Ready>;
}

/** All questions about a product, and a field to ask another one. */
export default function ProductComments() {
  const { productId } = useParams<'ProductComments'>();
  useHeader({ title: 'Comentarios', right: ShopButtons });
  // The key mounts a new page for another product, so an unsent text, an open dialog or the state
  // of paging can't pass from one product to the next.
  return (
    <ScreenSafeArea style={styles.screen}>
      <ProductPage key={productId} productId={productId} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundColor },
  list: { flex: 1 },
  threads: { paddingHorizontal: 24, paddingBottom: 16 },
  box: { paddingVertical: 10, paddingHorizontal: 24 },
});
