/*
 * Shows the brand picker and the filter questions with made-up options. They share one list of
 * chosen ids, so the samples are not independent: choosing id 2 in one marks id 2 in the others as
 * well.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Id } from '~/base/address';
import { toggled } from '~/base/filters';
import { Switch } from '~/ui/buttons/Switch';
import { BrandPickerList } from '~/ui/filters/BrandPickerList';
import { ColorFilter } from '~/ui/filters/ColorFilter';
import { PillFilter } from '~/ui/filters/PillFilter';
import { PriceFilter } from '~/ui/filters/PriceFilter';
import { TagsFilter } from '~/ui/filters/TagsFilter';
import { Sample } from '../Sample';

/**
 * Makes options with ids from 1, so `named(2, 'Marca')` gives 'Marca 1' and 'Marca 2'.
 */
const named = (count: number, name: string) =>
  Array.from({ length: count }, (_, i) => ({ id: i + 1, name: `${name} ${i + 1}` }));
/**
 * A list this long shows how the picker scrolls and searches; the two brands below show the short
 * case.
 */
const many = named(600, 'Marca');
const few = named(2, 'Marca');
const sizes = named(30, 'Talle');
/**
 * The remainder of the id picks the type: 1 gives STYLE, 2 MATERIAL and 3 OCCASION, so nine tags
 * make three of each.
 */
const tags = named(9, 'Tag').map((tag) => ({
  ...tag,
  type: (['OCCASION', 'STYLE', 'MATERIAL'] as const)[tag.id % 3]!,
}));
/**
 * The third hex is not a colour, as g is no hex digit, so a swatch cannot be painted from it.
 */
const colors = [
  { id: 1, hex: '#ffffff', name: 'Blanco' },
  { id: 2, hex: '#10182f', name: 'Azul noche' },
  { id: 3, hex: '#gggggg', name: 'Multicolor' },
];

export default function Filters() {
  const [chosen, setChosen] = useState<Id[]>([2]);
  const [text, setText] = useState('');
  const [hidden, setHidden] = useState(false);
  // Drops the first argument, the field, which is why one list serves them all.
  const toggle = (_: unknown, id: Id) => setChosen((ids) => toggled(ids, id));
  const search = { brandText: text, handleChangeBrandText: setText, filter: { brands: chosen } };
  return (
    <>
      <Sample title="BrandPickerList: 600 marcas, 2 marcas, que la llave esconde">
        <BrandPickerList {...search} brands={many} onPress={({ id }) => toggle(null, id)} showTitle />
        <Switch label="Esconder las 2 marcas" value={hidden} onChange={setHidden} />
        <BrandPickerList {...search} brands={few} onPress={({ id }) => toggle(null, id)} hide={hidden} />
      </Sample>
      <Sample title="las preguntas de un filtro">
        <View style={{ marginHorizontal: -16 }}>
          <PillFilter field="sizes" options={sizes} chosen={chosen} onPress={toggle} />
          <PillFilter field="conditions" chosen={chosen} onPress={toggle} />
          <TagsFilter options={tags} chosen={chosen} onPress={toggle} />
          <ColorFilter options={colors} chosen={chosen} onPress={toggle} />
          <PriceFilter minPrice="" maxPrice="20000" onChange={() => {}} onEndEditing={() => {}} />
          <PillFilter field="shippingTypes" chosen={chosen} onPress={toggle} />
        </View>
      </Sample>
    </>
  );
}
