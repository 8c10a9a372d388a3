/*
 * Tests the page about a seller with records made to measure: `about` reads the real record from
 * the sandbox, changes some fields and has the sandbox answer with the result from then on. It
 * must therefore run before the page is opened.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { UserRecord } from '~/base/records/account';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { press, withScreen } from '~/testing/app';
import { accountOf } from '~/testing/signIn';

const { sandbox, open } = withScreen('ClosetInfo');

/** Makes the sandbox send the seller's record with these changes. */
async function about(key: string, changes: Partial<UserRecord> = {}) {
  const { username } = await accountOf(sandbox, key);
  const { id } = await bodyOf(userService.getUserId(username));
  // Read before the new answer is set, so the fields that a test doesn't mention keep their real
  // values.
  const record = await bodyOf(userService.getUserInfo(id));
  const body = { ...record, ...changes };
  await sandbox.answer(`/users/${id}`, { body });
  return { id, record };
}

test('the page shows the kind of seller, her carriers, brands and categories', async () => {
  // Two roles, of which the page shows the first, and three carriers, of which `OFFICE` appears as
  // "punto de entrega" at the end of the sentence.
  const { id } = await about('popular', {
    roles: ['ROLE_VIP', 'ROLE_PREMIUM'],
    shipping_carrier: [{ name: 'Oca' }, { name: 'Correo Argentino' }, { name: 'OFFICE' }] as never,
    brands: [{ id: 1, name: 'Alma Sur' }],
  });
  await open({ userId: id });
  await screen.findByText('Vendedora Vip');
  screen.getByText('Envíos por Oca, Correo Argentino y punto de entrega');
  screen.getByText('Alma Sur');
  screen.getByText('Sin categorías de interés');
  await screen.findByText('Sin talles seleccionados');
});

test('a seller whose record is almost empty has a page too', async () => {
  const { id } = await about('seller-no-carriers', {
    roles: [],
    description: null,
    selling_address: null,
    shipping_carrier: [],
  });
  await sandbox.answer('*/reviews/received*', { body: [] });
  await open({ userId: id });
  await screen.findByText('No hay calificaciones');
  // The space after the word matters: it looks for lines like "Envíos por Oca", which must be
  // missing without roles and carriers.
  expect(screen.queryByText(/^(Vendedora|Envíos) /)).toBeNull();
});

test('"Ver más" loads reviews until a page is empty, and retries a page that failed', async () => {
  const { id } = await about('popular');
  const all = await bodyOf(userService.getUserReceivedReviews(id, 50));
  // The steps below rely on this number: with 3 reviews to a page, the pages hold 3, 2 and 0.
  expect(all).toHaveLength(5);
  const fail = () => sandbox.answerOnce('*/reviews/received*', { status: 500 });
  // Reviews and the answers to them are both shown in quotation marks, so a review with an answer
  // counts as two texts.
  const count = (shown: number) => waitFor(() => expect(screen.getAllByText(/^".+"$/)).toHaveLength(shown));
  const answers = (reviews: typeof all) => reviews.filter(({ answer }) => answer).length;
  await fail();
  await open({ userId: id });
  await screen.findByText('Reintentar');
  await press('Reintentar');
  // The first page: three reviews plus however many of those three have an answer.
  await count(3 + answers(all.slice(0, 3)));
  await fail();
  await press('Ver más');
  // The button comes back after the failure, and pressing it asks for the second page again.
  await screen.findByText('Ver más');
  await press('Ver más');
  await count(5 + answers(all));
  await screen.findByText('Ver más');
  // The second page had 2 of 3 reviews, and still the button stays. It disappears after the third
  // page, which is empty.
  await press('Ver más');
  await waitFor(() => expect(screen.queryByLabelText('Cargando')).toBeNull());
  expect(screen.queryByText('Ver más')).toBeNull();
});
