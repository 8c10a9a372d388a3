/*
 * Runs the category picker with a small tree and a parent that keeps the selection in state. Each
 * press goes through `onSelect` to `toggleCategorySelection`, and the new selection comes back as
 * ids, from which the picker derives its rows and chips. The steps of the test build on each
 * other, so their order matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CategoryMultiSelect } from './CategoryMultiSelect';
import { toggleCategorySelection } from './toggleCategorySelection';

interface Node {
  id: string;
  name: string;
  sub_categories?: Node[];
}
const sub = (id: string, name: string): Node => ({ id, name });
const tree = [
  { id: 'w', name: 'Mujer', sub_categories: [sub('w1', 'Ropa'), sub('w2', 'Calzado')] },
  { id: 'm', name: 'Hombre', sub_categories: [sub('m1', 'Ropa')] },
  { id: 'h', name: 'Hogar', sub_categories: [] },
];

function Picker() {
  const [chosen, setChosen] = useState<Node[]>([]);
  return (
    <CategoryMultiSelect
      title="Categorías"
      options={tree}
      optName="name"
      optValue="id"
      optSelected={chosen.map(({ id }) => id)}
      onSelect={(touched: Node) => setChosen(toggleCategorySelection(chosen, touched))}
      withCheck
    />
  );
}
const rows = () => screen.getAllByRole('checkbox');
const names = () => rows().map((row) => row.props.accessibilityLabel as string);
/**
 * `queryAll` gives an empty array when no chip is left, where `getAll` would throw.
 */
const chips = () =>
  screen.queryAllByRole('button', { name: /^Quitar/ }).map((chip) => chip.props.accessibilityLabel as string);

test('choosing a category also chooses its sub-categories, which can be removed one by one or all with the category', () => {
  render(<Picker />);
  fireEvent.press(screen.getByRole('button', { name: 'Categorías' }));
  expect(names()).toEqual(['Mujer', 'Hombre', 'Hogar']);

  fireEvent.press(rows()[0]!);
  expect(names()).toEqual(['Mujer', 'Ropa', 'Calzado', 'Hombre', 'Hogar']);
  // Chips follow the tree and not the order of choosing, with sub-categories before categories, so
  // "Mujer" comes last.
  expect(chips()).toEqual(['Quitar Ropa', 'Quitar Calzado', 'Quitar Mujer']);

  fireEvent.press(screen.getByRole('button', { name: 'Quitar Ropa' }));
  fireEvent.press(screen.getByRole('button', { name: 'Quitar Calzado' }));
  expect(rows().map((row) => row.props.accessibilityState?.checked as boolean)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
  // "Mujer" is still chosen, so row 1 is its "Ropa". Choosing it again gives the removal of
  // "Mujer" a sub-category to take along.
  fireEvent.press(rows()[1]!);
  fireEvent.press(screen.getByRole('button', { name: 'Quitar Mujer' }));
  expect(chips()).toEqual([]);
  expect(names()).toEqual(['Mujer', 'Hombre', 'Hogar']);
});
