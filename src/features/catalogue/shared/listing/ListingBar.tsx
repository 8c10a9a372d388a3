/*
 * Shows the order of a list and the number of its active filters, with controls to change both.
 * The `query` object supplies the selectors and the action, so one bar can serve different slices
 * of the store. Choosing an order only saves it, and the bar itself doesn't request the list
 * again. The filter button opens another screen and gives it the key of this route as `listing`.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { countFilters } from '~/base/filters';
import type { ListQuery } from '~/blocks/listing/queries';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { FilterButton } from '~/ui/pickers/FilterButton';
import { ThemeColors } from '~/ui/theme';

export interface ListingBarProps<Filters, Sort, Found> {
  query: ListQuery<Filters, Sort, Found>;
  /** The possible orders of the list, with their names. The first one is the default. */
  sorts: Partial<Record<Sort & string, string>>;
  filterScreen: 'ProductFilterByBuy' | 'ProductFilterBy' | 'FavoritesFilterBy' | 'ClosetFilterBy';
}

/** The bar above a list, with its order and a button that opens its filters. */
export function ListingBar<Filters extends object, Sort extends string, Found>(
  props: ListingBarProps<Filters, Sort, Found>,
) {
  const { query, sorts, filterScreen } = props;
  const dispatch = useAppDispatch();
  // The key belongs to this one opened screen, not to its name, so two open listings of the same
  // route have different keys.
  const { key } = useRoute();
  const sort = useAppSelector(query.sort);
  // Selects the number and not the filters, so new filters with the same count don't by themselves
  // render the bar again.
  const count = useAppSelector((state) => countFilters(query.filters(state)));
  // `Object.entries` keeps the order in which names are written, which matters because the first
  // option is shown while the store has no order. With `{ a: 'Uno', b: 'Dos' }` and null in the
  // store, "Uno" is selected.
  const options = Object.entries(sorts as Record<string, string>).map(([value, name]) => ({
    value: value as Sort,
    name,
  }));
  return (
    <View style={styles.bar}>
      <View style={styles.half}>
        <DropdownSelect
          title="Ordenar"
          withDot
          options={options}
          optName="name"
          optValue="value"
          optSelected={sort ?? options[0]?.value}
          onSelect={({ value }) => dispatch(query.saveSort(value))}
        />
      </View>
      <View style={styles.half}>
        <FilterButton
          title="Filtrar"
          titleStyle={styles.filter}
          activeFilters={count}
          onPress={() => navigate(filterScreen, { listing: key })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 10, padding: 10 },
  half: { flex: 1 },
  filter: { color: ThemeColors.fontColorGray },
});
