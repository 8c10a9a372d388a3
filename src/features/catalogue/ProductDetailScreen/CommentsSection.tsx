/*
 * Shows a product's three latest comment threads, a field to ask and two links to help pages. The
 * comments are requested once `near` is true and are then read from the store, where a comment
 * sent from the field appears too. The state of that request decides between the loader, the link
 * to all comments and its absence.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { lastSeen } from '~/base/dates';
import { navigate } from '~/navigation/navigation';
import { useAppSelector } from '~/state/hooks';
import { getProductComments } from '~/state/product/creators';
import type { SelectedProduct } from '~/state/product/state';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { Divider } from '~/ui/layout/Divider';
import { openComments } from '~/navigation/openPage';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { CommentBox } from '../shared/comments/CommentBox';
import { commentFailure, useCommentBox } from '../shared/comments/useCommentBox';
import { takesComments } from '../shared/comments/takesComments';
import { useSection } from '../shared/useSection';
import { ProductSectionHeader } from './ProductSectionHeader';
import { ProductCommentThreadList } from './ProductCommentThreadList';

/**
 * Fewer than a page of the full list of comments, which therefore can't rely on what this section
 * leaves in the store.
 */
const AMOUNT = 3;

const failure = commentFailure({
  title: 'Ups! Se produjo un error\nagregando el nuevo comentario',
  message: 'Volvé a intentarlo más tarde!',
});

/**
 * `near` is false until the section's comments should be loaded.
 */
interface CommentsSectionProps {
  product: SelectedProduct;
  near: boolean;
}

/** The latest questions about the product, and a field to ask another one. */
export const CommentsSection = memo(function CommentsSection({ product, near }: CommentsSectionProps) {
  const { id, user, comments } = product;
  // The last argument makes the answer replace the comments in the store, so this section begins
  // with the latest three.
  const first = useSection(near, comments, () => getProductComments(id, AMOUNT, 0, true));
  // Unlike the page with all comments, this passes no `onSent`: there is no list here to scroll to
  // its top.
  const box = useCommentBox(id, { failure });
  const canAsk = useAppSelector(({ auth }) => takesComments(product, auth.user));
  // Needs both tests. Before the request is done, a lack of comments only means that they are
  // unknown, and the link to all of them stays. With 0 loaded it goes, and it is back as soon as
  // the user's own comment makes it 1.
  const hasNone = first === 'ready' && comments?.items.length === 0;
  // The stats are only read here, not requested. Until another part of the page has loaded them,
  // the header has no second text.
  const seen = lastSeen(user.stats?.last_activity);
  // The field checks `near` as well, because 'waiting' is also the state before the request
  // starts. Without that, it would look busy before anything was asked. The list shows its loader
  // in both cases, and also while a comment is being sent.
  return (
    <View style={styles.section}>
      <ProductSectionHeader
        primaryText="Comentarios"
        secondaryText={seen ? `Última conexión: ${seen}` : undefined}
        actionLabel="Ver todos"
        action={hasNone ? undefined : () => openComments(id)}
      />
      <ProductCommentThreadList
        comments={comments?.items}
        owner={user.id}
        isLoading={first === 'waiting' || box.isSending}
      />
      {canAsk && (
        <View style={styles.box}>
          <CommentBox box={box} height={112} isLoading={near && first === 'waiting'} />
        </View>
      )}
      <Doubts />
      <Divider color={ThemeColors.zofRed} />
    </View>
  );
});

/**
 * Declared after its use above, which works because the section reads it only when it renders,
 * after the whole module has run.
 */
const Doubts = () => (
  <>
    <ZofMediumText fontSize={16} style={styles.doubts}>
      Tenés alguna otra duda?
    </ZofMediumText>
    <View style={styles.buttons}>
      <SecondaryButton text="Cómo funciona" onPress={() => navigate('HowItWorks')} style={styles.button} />
      <SecondaryButton text="Ayuda" onPress={() => navigate('Help')} style={styles.button} />
    </View>
  </>
);

const styles = StyleSheet.create({
  section: { marginVertical: 30, marginHorizontal: 24 },
  box: { marginTop: 20 },
  doubts: { marginTop: 30, textAlign: 'center' },
  buttons: { flexDirection: 'row', columnGap: 12, marginTop: 14, marginBottom: 30 },
  button: { flex: 1 },
});
