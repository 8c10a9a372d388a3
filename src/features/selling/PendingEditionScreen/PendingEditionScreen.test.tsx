/*
 * Takes the seller through two products that lack a colour, with failures along the way: the list,
 * the colours and the first save each fail once. The one-time rules for the list are used up in
 * the order in which they are set, so that order is part of the test.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, pressNewest, withScreen } from '~/testing/app';

const { sandbox, store, enter, open, sent } = withScreen('PendingEditionScreen');

const toasts = () => store.getState().settings.toastQueue.map(({ message }) => message);

test('one product after the other gets its tags and its colour; after the last one the list is loaded again', async () => {
  await enter('seller');
  const LIST = '/products/*/user/pending/edition?*';
  const { items } = await bodyOf(userService.getPendingEditionProducts(store.getState().auth.user!, 1));
  // Picks one tag of each of the three kinds from the first product's category. Both products get
  // them, so the colour is all that is missing.
  const [first, second] = items!;
  const tags = ['OCCASION', 'STYLE', 'MATERIAL'].flatMap((kind) =>
    first!.sub_sub_category.tags!.find(({ type }) => type === kind)!,
  );
  await sandbox.answerOnce(LIST, { status: 500 });
  await sandbox.answerOnce('/colors', { status: 'cut' });
  // The total is a string and exceeds the two items, as if a third product were on a later page.
  // The messages therefore count 3 - 1 = 2 and then 2 - 1 = 1.
  await sandbox.answerOnce(LIST, {
    body: {
      total: '3',
      items: [
        { ...first, tags },
        { ...second, tags },
      ],
    },
  });
  await sandbox.answerOnce(LIST, { body: { total: 0, items: [] } });
  await open();
  // Two retries are needed: the first loads the list, and only then does the failure of the
  // colours come into view.
  await pressNewest('Reintentar');
  await pressNewest('Reintentar');

  expect(await screen.findByRole('button', { name: 'Guardar' })).toBeDisabled();
  await pressNewest('Azul', 'checkbox');
  // A second press on the same colour takes the choice back, which disables saving again.
  await pressNewest('Azul', 'checkbox');
  expect(screen.getByRole('button', { name: 'Guardar' })).toBeDisabled();
  await pressNewest('Azul', 'checkbox');
  await sandbox.answerOnce(`/products/${first!.id}`, { method: 'PATCH', status: 400 });
  await pressNewest('Guardar');
  await pressNewest('OK');
  // The refused save keeps the chosen colour, so she can save again without choosing anew.
  await pressNewest('Guardar');
  await waitFor(() => expect(toasts()).toEqual(['Producto editado! Te quedan 2 productos']));
  expect((await sent(`/products/${first!.id}`)).at(-1)).toEqual({
    tags: tags.map(({ id }) => id),
    color: expect.any(Number),
  });

  await pressNewest('Rojo', 'checkbox');
  await pressNewest('Guardar');
  await screen.findByText('No hay mas productos con edicion pendiente');
  expect(toasts()).toContain('Producto editado! Te queda 1 producto por editar');
  await pressNewest('Volver a mis productos');
  await arrivesAt('MyProducts');
});
