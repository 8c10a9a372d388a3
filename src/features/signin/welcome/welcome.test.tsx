/*
 * Walks through the welcome pages in the running app, from the description to the gifts, for
 * ordinary users and for brands. The helpers act as the user does, by label and role, while
 * `sandbox` makes single requests fail and `sent` gives back what was sent. Most tests enter as a
 * user, open the first page and then either press on or jump to a page with `goTo`.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { backHandlers } from '~/platform/back.web';
import { setRegistrationShowroom } from '~/state/auth/signInFamilies';
import { catalogService } from '~/state/category/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goTo, press, pressOn, type, withScreen } from '~/testing/app';

const { sandbox, store, sent, enter, open } = withScreen('ProfilePhoto');

/**
 * Drops entries without a body, so this is the latest data sent for a user.
 */
const lastSent = async () => (await sent('/users/')).filter(Boolean).at(-1);
/**
 * Waits for the failure message and closes it, which leaves the page ready for another try.
 */
const readsOfFailure = async () => {
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
};

const brand = () => dispatch(setRegistrationShowroom({ value: true }));
const touch = async (role: 'checkbox' | 'radio', name: string) => {
  const option = await screen.findByRole(role, { name });
  await pressOn(option);
};
const skip = () => press('Continuar sin completar');
/**
 * Calls the handler registered last, as the one of the page on top.
 */
const back = () => act(async () => backHandlers.at(-1)?.());
const button = (name: string) => screen.getByRole('button', { name });

/**
 * Opens the sizes with the named top categories as liked ones. Without names the list is empty,
 * which is the case of a page with nothing to ask.
 */
async function likes(...names: string[]) {
  const categories = await bodyOf(catalogService.getCategoryHerarchy());
  const subCategories = categories.filter(({ name }) => names.includes(name));
  await goTo('SelectSize', { subCategories, categories });
}

// "abc" has three letters and keeps the button disabled; "lino" has four. Between them a text with
// a link is refused, and after the failed request the same button works again.
test('four letters of description are enough, and a description that the server refuses can be corrected', async () => {
  await enter('newcomer');
  await open();
  await type('Descripción', 'abc');
  expect(button('CONTINUAR')).toBeDisabled();
  await type('Descripción', 'www.lino.com');
  await press('CONTINUAR');
  await screen.findByText('No incluyas datos personales o links.');
  await press('OK');
  await type('Descripción', 'lino');
  await sandbox.answerOnce('*/users/*', { method: 'PATCH', status: 500 });
  await press('CONTINUAR');
  await readsOfFailure();
  await press('CONTINUAR');
  await arrivesAt('PersonalSetup');
  expect(currentRoute()?.params).toMatchObject({ editGender: true, editBirthDate: true, editSubCats: true });
});

// The date is reported missing on the first press, stays invalid with the year 2099 and is
// accepted with 1990.
test('personal data: the button reports a missing date, and a category brings its subcategories', async () => {
  await enter('newcomer');
  await open();
  await skip();
  await arrivesAt('PersonalSetup');
  await press('Género');
  await touch('radio', 'Femenino');
  await press('Categorías de interés');
  await touch('checkbox', 'Kids');
  await touch('checkbox', 'Niñas');
  await press('Cerrar Categorías de interés');
  await press('CONTINUAR');
  screen.getByText('¡Ingresá una fecha válida!');
  for (const [label, text] of Object.entries({ Día: '15', Mes: '03', Año: '2099' })) await type(label, text);
  screen.getByText('¡Ingresá una fecha válida!');
  await type('Año', '1990');
  expect(screen.queryByText('¡Ingresá una fecha válida!')).toBeNull();
  await sandbox.answerOnce('*/users/*', { method: 'PATCH', status: 'cut' });
  await press('CONTINUAR');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  await press('CONTINUAR');
  await arrivesAt('SelectSize');
  const names = (currentRoute()?.params as { subCategories: { name: string }[] }).subCategories.map(
    ({ name }) => name,
  );
  // Choosing "Kids" has already brought in "Niñas", so touching that one afterwards takes it out
  // again.
  expect(names).toContain('Kids');
  expect(names).not.toContain('Niñas');
  // `Date` counts months from 0, so "03" becomes 2. The comparison is exact: the chosen categories
  // are not part of this request.
  expect(await lastSent()).toEqual({
    gender: 'female',
    birthDate: new Date(1990, 2, 15).toISOString(),
  });
});

// Only the flag for the birth date is set, so the gender is not shown. The page was opened from
// `ProfilePhoto` and returns there instead of going on to the sizes.
test('the page can ask for one missing field alone, and then leads back', async () => {
  await enter('newcomer');
  await open();
  await goTo('PersonalSetup', { username: 'nina', editBirthDate: true });
  expect(button('CONTINUAR')).toBeDisabled();
  expect(screen.queryByText('Género')).toBeNull();
  for (const [label, text] of Object.entries({ Día: '30', Mes: '11', Año: '2001' })) await type(label, text);
  await press('CONTINUAR');
  await arrivesAt('ProfilePhoto');
  // Month 11 is 10 here, again counted from 0.
  expect(await lastSent()).toEqual({ birthDate: new Date(2001, 10, 30).toISOString() });
});

// The two groups give six steps. After 37 and one step back, three skips lead from the first to
// the fourth; another step back and three skips lead to the sixth. Skipping the first step on the
// way does not erase the 37 chosen before.
test('sizes: one after the other and back, and the last one is stored too', async () => {
  await enter('newcomer');
  await open();
  await likes('Mujer', 'Kids');
  await screen.findByRole('button', { name: '37' });
  await press('37');
  screen.getByText('REMERA MUJER');
  await back();
  screen.getByText('CALZADO MUJER');
  for (let step = 0; step < 3; step++) await skip();
  screen.getByText('CALZADO KIDS');
  await back();
  screen.getByText('JEAN MUJER');
  for (let step = 0; step < 3; step++) await skip();
  screen.getByText('JEAN KIDS');
  await press('6');
  await arrivesAt('Brands');
  // The user's own sizes leave out the one for "Kids", so the bottom size is null although a 6 was
  // picked.
  expect(await lastSent()).toEqual({
    sizeTop: null,
    sizeBottom: null,
    sizeShoes: expect.any(Number),
  });

  await screen.findByLabelText('Buscar marca');
  await type('Buscar marca', 'ALMA');
  await touch('checkbox', 'Alma Sur');
  await sandbox.answerOnce('*/users/profiles', { status: 500 });
  await press('CONTINUAR');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  await press('CONTINUAR');
  await arrivesAt('FollowClosets');
  // The first request is the one that failed; the second holds what was stored.
  const [, stored] = (await sent('/users/profiles')) as { sizes: object[]; brands: number[] }[];
  // The "Kids" entry comes from the very last tap. It would be missing if `pick` finished with the
  // state of the earlier render instead of the new sizes.
  expect(stored!.sizes).toMatchObject([
    { size_type: 'shoes', category: 'Mujer' },
    { size_type: 'bottom', category: 'Kids' },
  ]);
  expect(stored!.brands).toHaveLength(1);
});

// With no sizes loaded, one skip passes all three steps. With no group the page replaces itself,
// so "Volver" leads to `ProfilePhoto` and not back to an empty page.
test('the sizes can be skipped if they fail to load, and are not asked for without a group', async () => {
  await enter('newcomer');
  await open();
  await sandbox.answerOnce('*/sizes/v2', { status: 500 });
  await likes('Mujer');
  await screen.findByText('Reintentar');
  await skip();
  await arrivesAt('Brands');
  await goTo('ProfilePhoto');
  await likes();
  await arrivesAt('Brands');
  await press('Volver');
  await arrivesAt('ProfilePhoto');
});

// "CONTINUAR" is awaited after following the first closet. The minimum cost of 999 is expected on
// the page as $1.000.
test('the user can continue after following a closet, and the last page shows the gifts', async () => {
  await enter('newcomer');
  await open();
  await sandbox.answerOnce('*/recommend?*', { status: 500 });
  await goTo('FollowClosets');
  await screen.findByText('Reintentar');
  await press('Reintentar');
  await screen.findAllByRole('button', { name: 'Seguir' });
  await pressOn(screen.getAllByRole('button', { name: 'Seguir' })[0]!);
  await sandbox.answerOnce('*/campaign/welcome', { body: { type_parameter: 500, order_min_cost: 999 } });
  await screen.findByRole('button', { name: 'CONTINUAR' });
  await press('CONTINUAR');
  await screen.findByText('BIENVENIDA!');
  await screen.findByText('en tu primera compra + $1.000');
  screen.getByText('$500');
  expect(store.getState().auth.registerSuccess).toBe(true);
});

// A brand finds no link to skip, and a description alone leaves the button disabled.
test('a brand needs a photo as well as a description, and one address to request its showroom', async () => {
  await enter('empty-1');
  await brand();
  await open();
  expect(screen.queryByText('Continuar sin completar')).toBeNull();
  await type('Descripción', 'Lino de Córdoba');
  expect(button('CONTINUAR')).toBeDisabled();

  await goTo('SocialNetwork');
  await touch('radio', 'Facebook');
  await type('Dirección de Facebook', 'facebook.com/lino');
  // Changing the network clears the Facebook address, so the button is disabled again.
  await touch('radio', 'Instagram');
  expect(button('SOLICITAR MI SHOWROOM')).toBeDisabled();
  await type('Dirección de Instagram', 'instagram.com/lino');
  await sandbox.answerOnce('*/users/*', { method: 'PATCH', status: 500 });
  await press('SOLICITAR MI SHOWROOM');
  await readsOfFailure();
  await press('SOLICITAR MI SHOWROOM');
  await screen.findByText('FELICITACIONES!');
  // Facebook is back to its bare prefix: the address typed there first is not sent.
  expect(await lastSent()).toEqual({
    showroomInstagram: 'instagram.com/lino',
    showroomFacebook: 'facebook.com/',
    showroomWeb: '',
  });
  await waitFor(() => expect(screen.queryByText('Te regalamos')).toBeNull());
});
