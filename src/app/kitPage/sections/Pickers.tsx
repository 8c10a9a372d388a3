/*
 * Shows the selection controls with fixed options, in the variants that their props allow. The
 * chosen values live in the state of the page component and go back into the controls as props, so
 * a choice shows up only once the state has changed. Several samples share one state on purpose of
 * comparison: choosing an order in one dropdown changes it in all that spread the same props, and
 * the two tag lists and the two category lists mirror each other too.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CategoryMultiSelect } from '~/ui/pickers/CategoryMultiSelect';
import { ColorSwatch } from '~/ui/pickers/ColorSwatch';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { FilterButton } from '~/ui/pickers/FilterButton';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { MultiSelectDropdown } from '~/ui/pickers/MultiSelectDropdown';
import { SearchableSelect } from '~/ui/pickers/SearchableSelect';
import { toggleCategorySelection } from '~/ui/pickers/toggleCategorySelection';
import { Sample } from '../Sample';

/**
 * The props optName and optValue name these two fields, so renaming one here means changing them
 * as well.
 */
interface Choice {
  id: number;
  name: string;
}
/**
 * Ids come from the position, starting at 1: choices('Ropa', 'Calzado') gives 1 and 2. Lists from
 * separate calls therefore repeat the same ids, and an id has a meaning only within its own list.
 */
const choices = (...names: string[]): Choice[] => names.map((name, i) => ({ id: i + 1, name }));

const provinces = choices(
  'BUENOS AIRES',
  'CATAMARCA',
  'CHACO',
  'CHUBUT',
  'CIUDAD AUTÓNOMA DE BUENOS AIRES',
  'CÓRDOBA',
  'CORRIENTES',
  'TIERRA DEL FUEGO, ANTÁRTIDA E ISLAS DEL ATLÁNTICO SUR',
);
const sellers = choices('ana', 'Belén', 'carla', 'DANIELA');
const tags = choices('Deportivo', 'Fiesta', 'Oficina', 'Casual', 'Playa', 'Vintage');
/**
 * The parents have the ids 11 and 12 because the children get 1 to 3 from choices, and both levels
 * end up in one list of selected ids. The second parent has no children, which covers the case of
 * an empty branch.
 */
const tree = [
  { id: 11, name: 'Mujer', sub_categories: choices('Ropa', 'Calzado', 'Accesorios') },
  { id: 12, name: 'Hombre', sub_categories: [] },
];
/**
 * Names run from "Localidad 1" to "Localidad 2000". The list is built once, when the module loads,
 * and not at each render.
 */
const many = choices(...Array.from({ length: 2000 }, (_, i) => `Localidad ${i + 1}`));
/**
 * The last value is not a valid hex colour, since g is no hexadecimal digit, so ColorSwatch also
 * gets an entry that cannot be painted from its hex.
 */
const colors = [
  { hex: '#ffffff', name: 'Blanco' },
  { hex: '#10182f', name: 'Azul noche' },
  { hex: '#f15f67', name: 'Rojo' },
  { hex: '#gggggg', name: 'Multicolor' },
];

export default function Pickers() {
  // Undefined until something is chosen, which is why the id is read below with order?.id.
  const [order, setOrder] = useState<Choice>();
  const [province, setProvince] = useState<Choice>();
  const [place, setPlace] = useState<Choice>();
  const [seller, setSeller] = useState<Choice>();
  // Ids of tags, so the first two, "Deportivo" and "Fiesta", are selected at the start.
  const [chosen, setChosen] = useState<number[]>([1, 2]);
  // Keeps whole choices and not just ids, because toggleCategorySelection works out the next list
  // from this one and the touched entry. The controls get the ids alone, mapped at each render.
  const [liked, setLiked] = useState<Choice[]>([]);
  // The swatches are compared by name, so the names in the list of colours must be unique.
  const [color, setColor] = useState('Rojo');
  // Removal is checked first, so a full selection can still shrink. From [1, 2], touching 3 gives
  // [1, 2, 3]; touching 4 then returns the same array and changes nothing, while touching 1 gives
  // [2, 3]. The limit of three also holds for the second tag list, which passes no maxSelection;
  // in the first one it has to agree with the maxSelection given there.
  const toggle = ({ id }: Choice) =>
    setChosen((ids) =>
      ids.includes(id) ? ids.filter((other) => other !== id) : ids.length < 3 ? [...ids, id] : ids,
    );
  // Without "as const" the two values would have the type string, and the link to the field names
  // of Choice would be lost to the type checker.
  const common = { optName: 'name', optValue: 'id' } as const;
  // Props shared by the dropdowns that choose an order. The options are new objects at each
  // render, but their ids depend on position alone, so the selected id still matches. Props
  // written after the spread win over these.
  const ordering = {
    ...common,
    title: 'Ordenar',
    options: choices('Más nuevos', 'Más baratos', 'Más caros'),
    optSelected: order?.id,
    onSelect: setOrder,
  };
  return (
    <>
      <Sample title="DropdownSelect: común, con línea, con línea de color, apagado">
        <DropdownSelect {...ordering} withDot />
        <View style={{ height: 10 }} />
        <DropdownSelect {...ordering} radius={false} shadow={false} transparent border chevronColor="black" />
        <View style={{ height: 10 }} />
        <DropdownSelect {...ordering} radius={false} shadow={false} border borderColor="rgb(241,95,103)" />
        <View style={{ height: 10 }} />
        <DropdownSelect {...ordering} disabled />
      </Sample>
      <Sample title="SearchableSelect: desde 0 letras y con puntos, desde 3 entre 2000">
        <SearchableSelect
          {...common}
          title="Provincias"
          options={provinces}
          optSelected={province}
          onSelect={setProvince}
          withDot
        />
        <View style={{ height: 10 }} />
        <SearchableSelect
          {...common}
          title="Localidades"
          options={many}
          searchInit={3}
          optSelected={place}
          onSelect={setPlace}
        />
      </Sample>
      <Sample title="LoadedField: en camino, no llegó">
        <LoadedField loading failed={false} retry={() => {}}>
          <DropdownSelect {...ordering} />
        </LoadedField>
        <View style={{ height: 10 }} />
        <LoadedField loading={false} failed retry={() => {}}>
          <DropdownSelect {...ordering} />
        </LoadedField>
      </Sample>
      <Sample title="dos en una fila; la segunda, siempre alta">
        <View style={{ flexDirection: 'row', columnGap: 10 }}>
          <View style={{ flex: 1 }}>
            <SearchableSelect
              {...common}
              title="Vendedores"
              options={sellers}
              searchInit={1}
              optSelected={seller}
              onSelect={setSeller}
            />
          </View>
          <View style={{ flex: 1 }}>
            <SearchableSelect {...common} title="Marca" options={sellers} onSelect={() => {}} brandFilter />
          </View>
        </View>
      </Sample>
      <Sample title="MultiSelectDropdown: hasta 3">
        <MultiSelectDropdown
          {...common}
          title="Tags de estilo"
          options={tags}
          optSelected={chosen}
          onSelect={toggle}
          maxSelection={3}
          withCheck
        />
      </Sample>
      <Sample title="desde 2 letras, con el teclado abierto; se cierra al elegir">
        <MultiSelectDropdown
          {...common}
          title="Tags de estilo"
          options={tags}
          optSelected={chosen}
          onSelect={toggle}
          searchInit={2}
          keyboardOnFocus
          closeOnSelect
          withDot
        />
      </Sample>
      <Sample title="CategoryMultiSelect: en dos niveles">
        <CategoryMultiSelect
          {...common}
          title="Categorías"
          options={tree}
          optSelected={liked.map(({ id }) => id)}
          onSelect={(touched) => setLiked(toggleCategorySelection(liked, touched))}
          withCheck
        />
      </Sample>
      <Sample title="con puntos; se cierra al elegir; desde 2, las otras en gris">
        <CategoryMultiSelect
          {...common}
          title="Categorías"
          options={tree}
          optSelected={liked.map(({ id }) => id)}
          onSelect={(touched) => setLiked(toggleCategorySelection(liked, touched))}
          maxSelection={2}
          closeOnSelect
          withDot
        />
      </Sample>
      <Sample title="FilterButton">
        <FilterButton title="Filtrar" activeFilters={2} />
        <View style={{ height: 10 }} />
        <FilterButton title="Limpiar filtros" icon="trash" iconStyle={{ tintColor: 'grey' }} />
      </Sample>
      <Sample title="ColorSwatch: al lado, debajo, sin nombre">
        {[{}, { col: true }, { withText: false, size: 30 }].map((look, i) => (
          <View key={i} style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, marginBottom: 10 }}>
            {colors.map((one) => (
              <ColorSwatch
                key={one.name}
                color={one}
                selected={color === one.name}
                onPress={() => setColor(one.name)}
                {...look}
              />
            ))}
          </View>
        ))}
      </Sample>
      <Sample title="cerca del borde de abajo">
        <DropdownSelect {...ordering} />
      </Sample>
    </>
  );
}
