import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StatusCount } from '~/base/records/account';
import { useParams } from '~/navigation/useParams';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { PillTabs } from '~/ui/buttons/PillTabs';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { OrdersList } from './OrdersList';
import type { Tab } from './tab';

interface OrdersPageProps {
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
  const params = useParams<'MyPurchases' | 'Sales'>();
  // A link or a payment may name a tab while the page is open. Then it starts anew there, without the search.
  const [opened, setOpened] = useState({ params, times: 0 });
  if (params.tab && opened.params !== params) setOpened({ params, times: opened.times + 1 });
  const first = props.tabs.findIndex(({ id }) => id === params.tab);
  return <Orders key={opened.times} first={Math.max(0, first)} {...props} />;
}

function Orders({ tabs, first, counters, banner }: OrdersPageProps & { first: number }) {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(first);
  const [typed, type] = useState('');
  const [words, search] = useState('');
  const choose = (chosen: number) => {
    setIndex(chosen);
    void dispatch(callStatsPrivate());
  };
  return (
    <ScreenSafeArea style={styles.page}>
      <PillTabs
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
