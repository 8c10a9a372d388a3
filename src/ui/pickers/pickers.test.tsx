/*
 * Drives the two pickers as a user would, by pressing the field, typing in the search and pressing
 * options, and checks which rows are then listed. Rows are found by role, `radio` where one option
 * is chosen and `checkbox` where several are. The helpers find the field by its title, so what
 * they render has to be titled "Lugares".
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MultiSelectDropdown } from './MultiSelectDropdown';
import { SearchableSelect, type SearchableSelectProps } from './SearchableSelect';

interface Place {
  id: number;
  name?: string;
  display_name?: string;
}
/**
 * The third record has no `name`. With `optName="name"` its searched text is empty, so "cor" finds
 * the first two but not "Sucursal Corralito".
 */
const places: Place[] = [
  { id: 1, name: 'CÓRDOBA' },
  { id: 2, name: 'Corrientes' },
  { id: 3, display_name: 'Sucursal Corralito' },
  { id: 4, name: 'SALTA' },
];

/**
 * The picker takes its choice from `optSelected` and keeps none itself, so this wrapper holds it.
 * `optSelected` has to follow the spread: otherwise the initial value in `props` would hide each
 * new choice.
 */
function Search(props: Partial<SearchableSelectProps<Place>>) {
  const [chosen, setChosen] = useState<Partial<Place> | undefined>(props.optSelected ?? undefined);
  return (
    <SearchableSelect
      title="Lugares"
      options={places}
      optName="name"
      optValue="id"
      onSelect={setChosen}
      {...props}
      optSelected={chosen}
    />
  );
}
/**
 * A closed list gives an empty array, because `queryAllByRole` doesn't throw when it finds
 * nothing.
 */
const listed = () => screen.queryAllByRole('radio').map((row) => row.props.accessibilityLabel);
/**
 * The pattern is anchored at its start, so it finds "Lugares" and "Lugares: SALTA" but not the
 * button "Cerrar Lugares".
 */
const openList = () => fireEvent.press(screen.getByRole('button', { name: /^Lugares/ }));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Buscar'), text);

test.each([
  ['no accents, no capitals', { searchInit: 3 }, 'cor', ['CÓRDOBA', 'Corrientes']],
  ['brands too', { brandFilter: true }, 'SAL', ['SALTA']],
  ['too short', { searchInit: 3 }, 'co', []],
  ['what is shown, where there is no name', { optName: 'display_name' }, 'corra', ['Sucursal Corralito']],
] as const)('finds options: %s', (_, props, text, found) => {
  render(<Search {...props} />);
  openList();
  type(text);
  expect(listed()).toEqual(found);
});

test('a search without results says so, and its text is gone when the list closes', () => {
  render(<Search searchInit={3} />);
  openList();
  type('xilofón');
  expect(screen.getByText('No encontramos "xilofón"')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar Lugares' }));
  // A string has to match the whole name, so this fails if the typed text is still in the label.
  expect(screen.getByRole('button', { name: 'Lugares' })).toBeTruthy();
});

test('the field shows the choice, also when the same one is chosen again', () => {
  // The record has only an id; its text comes from the option with the same id.
  render(<Search optSelected={{ id: 4 }} />);
  openList();
  type('salt');
  fireEvent.press(screen.getByRole('radio', { name: 'SALTA' }));
  expect(screen.getByRole('button', { name: 'Lugares: SALTA' })).toBeTruthy();
  expect(listed()).toEqual([]);
});

test('if the chosen name has enough letters, all options are listed until the user types a shorter text', () => {
  render(<Search searchInit={3} optSelected={{ id: 4 }} />);
  openList();
  // Nothing is typed yet, so the five letters of "SALTA" count against `searchInit` 3, and the
  // empty search matches all four. The typed "c" then counts instead, and 1 is less than 3.
  expect(listed()).toHaveLength(4);
  type('c');
  expect(listed()).toEqual([]);
});

test.each([
  ['with the same options', places],
  ['that has just been loaded', []],
])('a new array %s keeps the search', (_, before) => {
  // The spread makes a new array for each render, even when the records are the same.
  const draw = (options = before) => (
    <SearchableSelect
      title="Lugares"
      options={[...options]}
      optName="name"
      optValue="id"
      onSelect={jest.fn()}
    />
  );
  const { rerender } = render(draw());
  openList();
  type('sal');
  rerender(draw(places));
  expect(listed()).toEqual(['SALTA']);
});

test('several options are listed from so many letters on, and a choice can close the list', () => {
  const onSelect = jest.fn();
  render(
    <MultiSelectDropdown
      title="Lugares"
      options={places}
      optName="name"
      optValue="id"
      onSelect={onSelect}
      searchInit={2}
      closeOnSelect
    />,
  );
  openList();
  type('s');
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
  type('sa');
  fireEvent.press(screen.getByRole('checkbox', { name: 'SALTA' }));
  expect(onSelect).toHaveBeenCalledWith(places[3]);
  expect(screen.queryByLabelText('Buscar')).toBeNull();
  openList();
  // The earlier "sa" no longer counts: with it, SALTA would be listed at once.
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
});

test('several can be chosen: the whole empty field opens, full, filtered, removed', () => {
  const onSelect = jest.fn();
  const draw = (optSelected: number[]) => (
    <MultiSelectDropdown
      title="Lugares"
      options={places}
      optName="name"
      optValue="id"
      optSelected={optSelected}
      onSelect={onSelect}
      maxSelection={1}
    />
  );
  const { rerender } = render(draw([]));
  fireEvent.press(screen.getByText('Lugares'));
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar Lugares' }));

  rerender(draw([1]));
  fireEvent.press(screen.getByRole('button', { name: 'Quitar CÓRDOBA' }));
  // Removing reports the record through the same callback as choosing, and the list stays closed.
  expect(onSelect).toHaveBeenLastCalledWith(places[0]);
  expect(screen.queryAllByRole('checkbox')).toEqual([]);

  openList();
  type('salt');
  fireEvent.press(screen.getByRole('checkbox', { name: 'SALTA' }));
  expect(onSelect).toHaveBeenLastCalledWith(places[3]);

  rerender(draw([1, 4]));
  // The new selection ends the search: "salt" left one row, and now all four are back in the list,
  // which is still open.
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
});
