import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { EmptyState } from '~/ui/layout/EmptyState';
import { NotYet } from '~/ui/layout/NotYet';
import { List, type ListProps } from '~/ui/list/List';
import { ZofMediumText } from '~/ui/text';
import type { Relations } from './useRelations';

interface RelationListProps extends Pick<ListProps<PartnerRelationRecord>, 'renderItem' | 'onRefresh'> {
  relations: Relations;
  /** Those that are listed now. */
  shown: readonly PartnerRelationRecord[];
  /** In place of the cards, once it is known that there are none. */
  empty: ReactNode;
  /** Stands above the cards. */
  children: ReactNode;
}

/** The cards of a panel. */
export function RelationList({ relations, shown, children, ...props }: RelationListProps) {
  const { loading, failed, retry, isPulled } = relations;
  const isMissing = shown.length === 0 && (loading || failed);
  return (
    <List
      data={shown}
      renderItem={props.renderItem}
      refreshing={isPulled}
      onRefresh={props.onRefresh}
      onRetry={failed ? retry : undefined}
      ListHeaderComponent={<View style={styles.head}>{children}</View>}
      ListEmptyComponent={isMissing ? <NotYet loading={loading} onRetry={retry} /> : <>{props.empty}</>}
      contentContainerStyle={styles.list}
    />
  );
}

/** Nobody was found for her yet. */
export const Waiting = ({ text }: { text: string }) => (
  <View style={styles.waiting}>
    <ZofMediumText fontSize={16} style={styles.text}>
      {text}
    </ZofMediumText>
    <EmptyState />
  </View>
);

const styles = StyleSheet.create({
  list: { rowGap: 12, padding: 12, paddingBottom: 24 },
  head: { rowGap: 8 },
  waiting: { flex: 1, paddingTop: 20 },
  text: { textAlign: 'center' },
});
