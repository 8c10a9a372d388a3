import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '~/base/address';
import { holdsId } from '~/base/filters';
import { closetTypeLabels, SubTypeRoles } from '~/base/labels/closets';
import { conditionLabels } from '~/base/labels/products';
import { promoTypeLabels } from '~/base/labels/promotions';
import { shippingFilterTypes } from '~/base/labels/shipping';
import { PillButton } from '../buttons/PillButton';
import { List } from '../list/List';
import { filterSectionStyles as look } from './filterSectionStyles';
import { onlyOffered, type Offered } from './offered';
import { FilterSection } from './FilterSection';

interface Option {
  id: Id;
  name: string;
  disabled_shop?: boolean;
}
interface Row {
  title: string;
  /** Options that never change. The other rows get theirs as a prop. */
  options?: readonly Option[];
  /** Shown after the other options. */
  more?: readonly Option[];
  /** Only one option can be chosen. */
  single?: boolean;
  last?: boolean;
}

const listed = (labels: Record<string, string>): Option[] =>
  Object.entries(labels).map(([id, name]) => ({ id, name }));

/** The filters that are rows of pills, by the field that they fill. */
const rows = {
  categoryId: { title: 'Tipo:', more: [{ id: 'all', name: 'Todo' }], single: true },
  subCategories: { title: 'Categoría:', single: true },
  subSubCategories: { title: 'Subcategoría:' },
  sizes: { title: 'Talle:' },
  conditions: { title: 'Estado:', options: listed(conditionLabels) },
  closetTypes: {
    title: 'Tipo de vestidor:',
    options: listed({ ...closetTypeLabels, ...SubTypeRoles, followings: 'Zudevovoes que seguís' }),
  },
  promoTypes: { title: 'Con promo:', options: listed(promoTypeLabels) },
  shippingTypes: {
    title: 'Forma de envío:',
    options: shippingFilterTypes.map(({ key, name }) => ({ id: key, name })),
    last: true,
  },
} satisfies Record<string, Row>;
type PillField = keyof typeof rows;

interface PillFilterProps {
  field: PillField;
  options?: readonly Option[];
  /** The ids of the options to show. Without it all options are shown. */
  offered?: Offered;
  chosen: readonly Id[];
  /** Has to be a stable function, so that only the row that was pressed re-renders. */
  onPress(field: PillField, id: Id): unknown;
}

/** One of the filters in `rows`. Renders nothing if there is nothing to choose. */
export const PillFilter = memo(function PillFilter({ field, offered, chosen, ...props }: PillFilterProps) {
  const { title, options = [], more = [], single, last }: Row = rows[field];
  const all = [...(props.options ?? options), ...more];
  // The top categories are always shown: `disabled_shop` counts only for the lower ones.
  const shown = onlyOffered(all, offered).filter((option) => field === 'categoryId' || !option.disabled_shop);
  if (shown.length === 0) return null;
  return (
    <FilterSection title={title} last={last} wide>
      <List
        horizontal
        role={single ? 'radiogroup' : 'group'}
        accessibilityLabel={title}
        data={shown}
        extraData={chosen}
        renderItem={({ item: { id, name } }) => (
          <Pill
            field={field}
            id={id}
            name={name}
            several={!single}
            active={holdsId(chosen, id)}
            onPress={props.onPress}
          />
        )}
        contentContainerStyle={[look.categories, styles.row]}
      />
    </FilterSection>
  );
});

interface PillProps extends Pick<PillFilterProps, 'field' | 'onPress'>, Option {
  active: boolean;
  several: boolean;
}
const Pill = memo(function Pill({ field, id, name, onPress, ...state }: PillProps) {
  return <PillButton {...state} text={name} onPress={() => onPress(field, id)} style={look.button} />;
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
