/*
 * Shows the colours as one row of swatches that scrolls sideways, and nothing at all when no
 * colour is left to show. The component keeps no state: the parent passes in the chosen ids, and a
 * press goes back to it as the field name `colors` with the id of the swatch.
 */
import { memo } from 'react';
import type { Id } from '~/base/address';
import { holdsId } from '~/base/filters';
import type { ColorRecord } from '~/base/records/catalogue';
import { List } from '../list/List';
import { ColorSwatch } from '../pickers/ColorSwatch';
import { onlyOffered, type Offered } from './offered';
import { FilterSection } from './FilterSection';

interface ColorFilterProps {
  options: readonly ColorRecord[];
  offered?: Offered;
  /**
   * A changed choice has to arrive as a new array, because `memo` compares props by identity.
   */
  chosen: readonly Id[];
  onPress: (field: 'colors', id: Id) => unknown;
}

export const ColorFilter = memo(function ColorFilter(props: ColorFilterProps) {
  const { options, offered, chosen, onPress } = props;
  // Ids are compared as strings, so a colour with the id 7 stays if `offered` holds '7'.
  const shown = onlyOffered(options, offered);
  if (shown.length === 0) return null;
  return (
    <FilterSection title="Color:" wide>
      <List
        horizontal
        data={shown}
        extraData={chosen}
        renderItem={({ item }) => (
          <Swatch color={item} selected={holdsId(chosen, item.id)} onPress={onPress} />
        )}
        contentContainerStyle={{ paddingTop: 15, paddingHorizontal: 10, columnGap: 6 }}
      />
    </FilterSection>
  );
});

interface SwatchProps extends Pick<ColorFilterProps, 'onPress'> {
  color: ColorRecord;
  selected: boolean;
}
/**
 * The `onPress` closure is made in here, so it does not defeat the `memo`: with a stable
 * `onPress`, a press re-renders only the swatches whose `selected` has changed.
 */
const Swatch = memo(function Swatch({ color, selected, onPress }: SwatchProps) {
  return <ColorSwatch col color={color} selected={selected} onPress={() => onPress('colors', color.id)} />;
});
