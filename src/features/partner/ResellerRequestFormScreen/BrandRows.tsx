/*
 * Draws a picker of brands and, below it, one row for each brand already chosen. It keeps no state
 * of its own: the brands, the numbers and the handlers come in as props, so a choice, a typed
 * number or a tap on the trash icon goes to the owner, and the changed rows come back with its
 * next render. A brand that was just chosen has no quantity yet, so its field gets 0.
 */
import { StyleSheet, View } from 'react-native';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { useAnswer } from '~/blocks/useAnswer';
import { IconButton } from '~/ui/buttons/IconButton';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { SearchableSelect } from '~/ui/pickers/SearchableSelect';
import { ZofText } from '~/ui/text';
import { AmountField } from '../shared/request/AmountField';
import type { Garments } from './garments';

/**
 * The largest number that one row accepts. Typing 150 for a brand leaves 99 in its field.
 */
const MOST = 99;

/** A field to choose brands. Each chosen brand gets a row for its number of garments. */
export function BrandRows({ brands, stockOf, choose, count, remove }: Garments) {
  const all = useAnswer('brands', profileOptions.brands);
  return (
    <View style={styles.rows}>
      <LoadedField {...all}>
        <SearchableSelect
          title="Marca"
          options={all.answer}
          optName="name"
          optValue="id"
          // Always empty, so that the user can choose the next brand.
          optSelected={{}}
          onSelect={choose}
          brandFilter
        />
      </LoadedField>
      {brands.map(({ id, name }) => (
        <View key={id} style={styles.row}>
          <ZofText style={styles.name}>{name}</ZofText>
          <View style={styles.amount}>
            <AmountField
              label={`Cantidad de ${name}`}
              placeholder="Ingresá la cantidad"
              value={stockOf(id)}
              most={MOST}
              onChange={(stock) => count(id, stock)}
            />
          </View>
          <IconButton icon="trash" accessibilityLabel={`Quitar ${name}`} onPress={() => remove(id)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  name: { flex: 1, fontSize: 15 },
  amount: { width: 150 },
});
