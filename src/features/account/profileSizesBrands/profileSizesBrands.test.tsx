/*
 * Tests the form for sizes, brands and interests against the sandbox, from opening it on the
 * profile page to saving and opening it again. It also covers answers that fail while the form
 * loads and while it is saved.
 */
import { screen, waitFor, within } from '@testing-library/react-native';
import { arrivesAt, press, pressOn, withScreen } from '~/testing/app';

const { sandbox, sent, enter, open } = withScreen('editInfo');

async function openForm() {
  await press('Editar Mis talles');
  await arrivesAt('profileSizesBrands');
}
const start = async (key: string) => {
  await enter(key);
  await open();
  await screen.findByText('Modo Vacaciones');
};
/**
 * Searches within one row, because different rows can have sizes with the same name.
 */
const size = (row: string, name: string) =>
  within(screen.getByLabelText(row)).getByRole('checkbox', { name });
const choice = (name: string) => screen.getByRole('checkbox', { name });
const touch = (box: ReturnType<typeof choice>) => pressOn(box);
const save = async () => {
  await press('GUARDAR');
  await arrivesAt('editInfo');
};

test('new choices show on the profile and in the form, and earlier ones stay', async () => {
  await start('sizes-woman');
  await openForm();
  await screen.findByText('Seleccioná tus talles');
  // This size is stored only in the user's own record.
  expect(size('REMERA Mujer', 'M')).toBeChecked();
  // A row holds one size, so L replaces S. Pressing 24 twice below chooses it and takes it back.
  await touch(size('JEAN Hombre', 'S'));
  await touch(size('JEAN Hombre', 'L'));
  await touch(size('CALZADO Kids', '24'));
  await touch(size('CALZADO Kids', '24'));
  await touch(choice('Alma Sur'));
  await touch(choice('Mujer > Calzado'));
  await save();
  for (const text of ['Alma Sur', 'Mujer > Calzado']) await screen.findByText(text);
  // Exactly one, so the replaced S has left no second entry behind.
  await waitFor(() => expect(screen.getAllByLabelText('Pantalón: L')).toHaveLength(1));

  await openForm();
  await screen.findByText('Seleccioná tus talles');
  for (const box of [size('REMERA Mujer', 'M'), size('JEAN Hombre', 'L'), choice('Alma Sur')])
    expect(box).toBeChecked();
  for (const box of [size('JEAN Hombre', 'S'), size('CALZADO Kids', '24')]) expect(box).not.toBeChecked();
});

test('nothing can be saved if a part of the form failed to load', async () => {
  await start('sizes-man');
  // The parts fail one after the other. Each round sees the error of the current part and prepares
  // the failure of the next one before it retries. After the loop the error comes from the brands,
  // and the last retry finds all four parts intact.
  const [first, ...others] = ['*/categories/tree', '*/sizes/v2', '*/profiles', '*/brands'] as const;
  await sandbox.answerOnce(first, { status: 500 });
  await openForm();
  for (const path of others) {
    await screen.findByText(/^Algo salió mal/);
    expect(screen.queryByRole('button', { name: 'GUARDAR' })).toBeNull();
    // An empty list of profiles would be a valid answer, so that part gets an entry without the
    // expected `related_entity` instead.
    await sandbox.answerOnce(path, path === '*/profiles' ? { body: [{ id: 1 }] } : { body: [] });
    await press('Reintentar');
  }
  await screen.findByText(/^Algo salió mal/);
  await press('Reintentar');
  await screen.findByText('Seleccioná tus talles');
  expect(size('REMERA Hombre', 'L')).toBeChecked();
});

// Saving takes two requests, the POST and then the PATCH. Each row makes one of them fail.
test.each([
  ['POST', '*/users/profiles', 500],
  ['PATCH', '*/users/*', 'cut'],
])('a failed %s shows an error, and the choice stays and can be sent again', async (method, path, status) => {
  await start('newcomer');
  await openForm();
  await screen.findByText('Seleccioná tus talles');
  await touch(choice('Alma Sur'));
  await sandbox.answerOnce(path, { method, status });
  await press('GUARDAR');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  expect(choice('Alma Sur')).toBeChecked();
  await save();
  const bodies = (await sent('/users/profiles')) as { brands: number[] }[];
  // Both rows end with two POSTs: a retry starts from the beginning, even if only the PATCH had
  // failed. Each carries the one chosen brand.
  expect(bodies.map(({ brands }) => brands.length)).toEqual([1, 1]);
});
