import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StatusCount } from '~/base/records/account';
import { useTab } from '~/blocks/useTab';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { PillTabs } from '~/ui/buttons/PillTabs';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { OrdersList } from './OrdersList';
import type { Tab } from './tab';

interface OrdersPageProps {
  title: string;
  tabs: Tab[];
  counters: StatusCount[] | undefined;
  /** Shown at the top of each list. */
  banner: ReactNode;
}

const countOf = ({ statuses }: Tab, counters: StatusCount[] = []) =>
  counters
    .filter(({ status }) => statuses.includes(status))
    .reduce((sum, { total }) => sum + Number(total), 0);

/** The page of the purchases or of the sales. It has tabs for their statuses, and a search field. */
export function OrdersPage(props: OrdersPageProps) {
  const { tab, times, open } = useTab<'MyPurchases' | 'Sales'>();
  const index = Math.max(
    0,
    props.tabs.findIndex(({ id }) => id === tab),
  );
  // If a link or a payment names a tab while the page is open, it starts anew there, without the search.
  return <Orders key={times} index={index} open={open} {...props} />;
}

interface OrdersProps extends OrdersPageProps {
  index: number;
  open: (tab: Tab['id']) => void;
}

function Orders({ title, tabs, index, open, counters, banner }: OrdersProps) {
  const dispatch = useAppDispatch();
  const [typed, type] = useState('');
  const [words, search] = useState('');
  const choose = (chosen: number) => {
    open(tabs[chosen]!.id);
    void dispatch(callStatsPrivate());
  };
  return (
    <ScreenSafeArea style={styles.page}>
      <PillTabs
        label={title}
        tabs={tabs.map((tab) => ({ name: tab.name, count: countOf(tab, counters) }))}
        active={index}
        onPress={choose}
        pillWidth={120}
      />
      <SearchBar
        placeholder="Buscar pedido"
        value={typed}
        onChangeText={type}
        onBlur={() => search(typed.trim())}
      />
      <OrdersList key={`${index} ${words}`} tab={tabs[index]!} words={words} banner={banner} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.backgroundColor } });
