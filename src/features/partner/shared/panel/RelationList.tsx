/*
 * Draws the agreements of a panel below its header, with pulling down to refresh. When `shown` is
 * empty, `areLoaded` decides what that means: if the pages are loaded, the text and the action for
 * an empty list appear, otherwise `NotYet` takes their place. Without that check the panel would
 * claim that there are no agreements while they are still loading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import type { Pages } from '~/blocks/pages/usePages';
import { EmptyState } from '~/ui/layout/EmptyState';
import { NotYet } from '~/ui/layout/Ready';
import { List, type ListProps } from '~/ui/list/List';
import { ZofMediumText } from '~/ui/text';
import { areLoaded } from './useRelations';

interface RelationListProps extends Pick<ListProps<PartnerRelationRecord>, 'renderItem'> {
  /**
   * Tells only how the loading goes and how to start it again; the agreements themselves come in
   * `shown`.
   */
  pages: Pages;
  /** The agreements of the chosen list. */
  shown: readonly PartnerRelationRecord[];
  /** The text for an empty list, which tells what happens next. */
  next: string;
  /** A button below that text. */
  action?: ReactNode;
  /** Rendered above the cards. */
  children: ReactNode;
}

/** The list of agreements in a panel. */
export function RelationList({ pages, shown, next, action, children, renderItem }: RelationListProps) {
  // `open` serves as the retry after a failure, both for the list and for `NotYet`, while
  // `refresh` belongs to pulling down.
  const { running, failed, open, refresh } = pages;
  return (
    <List
      data={shown}
      renderItem={renderItem}
      refreshing={running === 'refreshing'}
      onRefresh={refresh}
      onRetry={failed ? open : undefined}
      ListHeaderComponent={<View style={styles.head}>{children}</View>}
      ListEmptyComponent={
        areLoaded(pages) ? (
          <View style={styles.empty}>
            <ZofMediumText fontSize={16} style={styles.text}>
              {next}
            </ZofMediumText>
            {action}
            <EmptyState />
          </View>
        ) : (
          <NotYet failed={failed} retry={open} partOfPage />
        )
      }
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * `rowGap` separates the cards, so the items that `renderItem` returns need no margins of their
 * own.
 */
const styles = StyleSheet.create({
  list: { rowGap: 12, padding: 12, paddingBottom: 24 },
  head: { rowGap: 8 },
  empty: { flex: 1, rowGap: 16, paddingTop: 20 },
  text: { textAlign: 'center' },
});
