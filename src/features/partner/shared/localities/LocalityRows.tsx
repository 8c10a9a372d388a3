/*
 * Draws a list of place rows, a link to add another, and a single retry notice if the provinces
 * can't be loaded. It keeps no rows itself: `rows` and the functions that change them come from
 * `localityRows`, and the parent stores the result.
 */
import { StyleSheet, View } from 'react-native';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch } from '~/state/hooks';
import { getStates } from '~/state/shipping/creators';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ThemeColors } from '~/ui/theme';
import { LocalityRow } from './LocalityRow';
import { useLocalitiesOf } from './useLocalitiesOf';
import type { LocalityRowsState } from './localityRows';

/** Renders the rows of `localityRows`, and loads the provinces and localities to choose from. */
export function LocalityRows({ rows, change, remove, add }: LocalityRowsState) {
  const dispatch = useAppDispatch();
  // The key never changes, so the rows share one answer instead of each asking for the provinces.
  const provinces = useAnswer('all', async () => (await dispatch(getStates())).body);
  // Created here and not in `LocalityRow`, so that the rows share its cache: a province already
  // loaded for one row isn't requested again for another.
  const localitiesOf = useLocalitiesOf();
  return (
    <View style={styles.rows}>
      {rows.map((row) => (
        <LocalityRow
          key={row.key}
          row={row}
          provinces={provinces}
          localitiesOf={localitiesOf}
          onChange={change}
          onRemove={rows.length > 1 ? () => remove(row) : undefined}
        />
      ))}
      {provinces.failed && <RetryNotice onRetry={provinces.retry} />}
      <UnderlinedLinkButton text="Agregar localidad +" onPress={add} textStyle={styles.add} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { rowGap: 12 },
  add: { fontSize: 15, color: ThemeColors.zofResellersReceiver },
});
