/*
 * Chooses what a tab shows when its list is empty. The vacation mode comes from the context of the
 * page, while `MyProductsList` passes the tab and whether a search is active. Pressing the button
 * dispatches `openPublishing`, which starts a new product.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { EmptyState } from '~/ui/layout/EmptyState';
import { Picture } from '~/ui/Picture';
import { openPublishing } from '../shared/openPublishing';
import { MyProductsContext } from './context';
import type { TabRow } from './tabs';

/** Explains that in vacation mode nothing is on sale. */
const VacationNotice = () => (
  <Picture name="notices/activate-closet" label="Vestidor de vacaciones" style={styles.notice} />
);

interface MyProductsEmptyStateProps {
  tab: TabRow;
  /** The seller has searched for a name. She may have other products in this tab. */
  isSearch: boolean;
}

export function MyProductsEmptyState({ tab, isSearch }: MyProductsEmptyStateProps) {
  const dispatch = useAppDispatch();
  const { isOnVacation } = use(MyProductsContext);
  // Comes before the check of the search, so during a vacation the notice appears on this tab even
  // if the seller has typed a name. Other tabs keep the usual empty state.
  if (isOnVacation && tab.name === 'sellingProducts') return <VacationNotice />;
  return (
    <View style={styles.area}>
      <EmptyState />
      {tab.invites && !isSearch && (
        <PrimaryButton text="PUBLICÁ TUS PRODUCTOS" onPress={() => dispatch(openPublishing())} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, rowGap: 20, paddingBottom: 20 },
  notice: { flex: 1, width: '100%', minHeight: 240 },
});
