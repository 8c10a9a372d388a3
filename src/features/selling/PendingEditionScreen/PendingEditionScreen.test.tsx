import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, withScreen } from '~/testing/app';

const { sandbox, store, enter, open, sent } = withScreen('PendingEditionScreen');

async function tap(name: string | RegExp, role = 'button') {
  const found = await screen.findAllByRole(role, { name });
  await act(async () => void fireEvent.press(found.at(-1)!));
}
const toasts = () => store.getState().settings.toastQueue.map(({ message }) => message);

test('one product after the other gets its tags and its colour; after the last one more are asked for', async () => {
  await enter('seller');
  const LIST = '/products/*/user/pending/edition?*';
  const { items } = await bodyOf(userService.getPendingEditionProducts(store.getState().auth.user!, 1));
  const [first, second] = items!;
  const tags = ['OCCASION', 'STYLE', 'MATERIAL'].flatMap((kind) =>
    first!.sub_sub_category.tags!.find(({ type }) => type === kind)!,
  );
  await sandbox.answerOnce(LIST, { status: 500 });
  await sandbox.answerOnce('/colors', { status: 'cut' });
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
  await tap('Reintentar');
  await tap('Reintentar');

  expect(await screen.findByRole('button', { name: 'Guardar' })).toBeDisabled();
  await tap('Azul', 'checkbox');
  await tap('Azul', 'checkbox');
  expect(screen.getByRole('button', { name: 'Guardar' })).toBeDisabled();
  await tap('Azul', 'checkbox');
  await sandbox.answerOnce(`/products/${first!.id}`, { method: 'PATCH', status: 400 });
  await tap('Guardar');
  await tap('OK');
  await tap('Guardar');
  await waitFor(() => expect(toasts()).toEqual(['Producto editado! Te quedan 2 productos']));
  expect((await sent(`/products/${first!.id}`)).at(-1)).toEqual({
    tags: tags.map(({ id }) => id),
    color: expect.any(Number),
  });

  await tap('Rojo', 'checkbox');
  await tap('Guardar');
  await screen.findByText('No hay mas productos con edicion pendiente');
  expect(toasts()).toContain('Producto editado! Te queda 1 producto por editar');
  await tap('Volver a mis productos');
  await arrivesAt('MyProducts');
});
