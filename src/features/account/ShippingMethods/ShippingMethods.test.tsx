/*
 * Runs the whole shipping page against a sandbox server and checks what is shown, where the app
 * goes and what is sent. Each test enters as a prepared user, opens the page and works it through
 * labels and roles as a user would. The helpers read the switches from the current screen on each
 * call, so their results are never left over from an earlier render. Where statistics are
 * refreshed before opening, the saved carriers are in the store when the form first needs them.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, openNew } from '~/navigation/navigation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { arrivesAt, dispatch, goBack, pick, press, pressOn, type, withScreen } from '~/testing/app';

const { sandbox, store, sent, enter, open } = withScreen('ShippingMethods');

/**
 * Throws when there is no switch, so an expectation on states() inside waitFor is tried again
 * until the carriers are there.
 */
const switches = () => screen.getAllByRole('switch');
const states = () =>
  switches().map(({ props }) => (props.accessibilityState as { checked: boolean }).checked);
const turn = async (index: number) => {
  await pressOn(switches()[index]!);
};
const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Other requests may go to the same path, so only bodies with an address are kept.
 */
const saved = async () =>
  ((await sent('/api/es_ar/users/')) as { sellingAddress?: object; shippingCarrier?: string[] }[]).filter(
    (body) => body?.sellingAddress,
  );
/** The app does this after every change of page. */
const refreshStatistics = () => dispatch(callStatsPrivate());

test('chosen carriers survive new statistics and a visit to the branches, and are saved', async () => {
  await enter('carriers-all');
  await refreshStatistics();
  await open();
  // A second page is opened on top of this one. Its key, unlike its name, tells the two apart when
  // saving has to lead back here.
  const below = currentRoute()?.key;
  await act(async () => openNew('ShippingMethods'));
  await waitFor(() => expect(states()).toEqual([true, true, true]));
  await turn(0);
  // Turning a carrier off asks for confirmation first, so nothing may change before the answer.
  expect(states()).toEqual([true, true, true]);
  await press('SI, CONTINUAR');
  // New statistics bring the saved carriers again, with the first one still among them. The choice
  // in the form must win over them.
  await refreshStatistics();
  expect(states()).toEqual([false, true, true]);

  await pressOn(screen.getAllByText('Ver sucursales')[0]!);
  await arrivesAt('CarrierDetails');
  expect(screen.getAllByText(/^Sucursal /).length).toBeGreaterThan(0);
  await press('Ver sucursales en el mapa');
  await arrivesAt('CarrierLocations');
  await goBack();
  await goBack();
  await refreshStatistics();
  expect(states()).toEqual([false, true, true]);
  // The store still has the saved carriers here, in the order of the switches. Leaving out the
  // first gives the ids that are still on; the request sends them as strings.
  const [, ...chosen] = store.getState().auth.statsPrivate!.shipping_options!.map(({ id }) => id);
  await press('GUARDAR');
  await waitFor(() => expect(currentRoute()?.key).toBe(below));
  expect(await saved()).toMatchObject([{ shippingCarrier: chosen.map(String) }]);
  // If the user returns before the statistics are loaded again, she already sees the saved carriers.
  expect(store.getState().auth.statsPrivate?.shipping_options?.map(({ id }) => id)).toEqual(chosen);
});

test('a first address turns all its carriers on, and the last one can’t be turned off', async () => {
  await enter('newcomer');
  await open({ firstTimeSelling: true });
  await screen.findByText('Desde dónde envías?');
  await pick('Provincias', 'Salta', 'salt');
  await pick('Localidades', 'Salta', 'salt');
  await type('Calle', 'Belgrano');
  await type('Altura', '12a');
  await type('Código postal', '440');
  // Three digits are no complete postal code, so no carriers are asked for.
  expect(screen.queryByRole('switch')).toBeNull();
  await type('Código postal', '4400');
  await screen.findAllByRole('switch');
  // Turns off the first carrier that is on until one is left: [true, true, true] becomes [false,
  // true, true], then [false, false, true].
  while (states().filter(Boolean).length > 1) {
    await turn(states().indexOf(true));
    await press('SI, CONTINUAR');
  }
  // The last one brings up a notice instead of the question, and stays on after it is closed.
  await turn(states().indexOf(true));
  screen.getByText(/^Tenés que habilitar al menos/);
  await press('Cerrar');
  expect(states().filter(Boolean)).toHaveLength(1);

  await press('CONTINUAR');
  await arrivesAt('PaymentMethods');
  // This user has no payment account yet, so the payment page comes before publishing.
  expect(currentRoute()?.params).toMatchObject({ fromSellingFlow: true });
  // The street number was typed as 12a and is sent as 12.
  expect(await saved()).toMatchObject([
    { sellingAddress: { street: 'Belgrano', number: '12', postalCode: '4400', additional: '' } },
  ]);
});

test('another locality loads its own carriers, also after a failure; until then it can’t be saved', async () => {
  await enter('carriers-one');
  await refreshStatistics();
  await open();
  await screen.findAllByRole('switch');
  await pick('Provincias', 'Salta', 'salt');
  // A new province clears the postal code. Without it there is no place to load carriers for, so
  // the switches go too.
  expect(valueOf('Código postal')).toBe('');
  expect(screen.queryByRole('switch')).toBeNull();
  await pick('Localidades', 'Salta', 'salt');
  // Fails one request only, so that the retry below gets the usual response.
  await sandbox.answerOnce('/shipping/carriers/*', { status: 500 });
  await type('Código postal', '4400');
  await screen.findByText('Reintentar');
  await press('OK');
  // With no carriers loaded the selection is empty, which is enough to disable the button.
  expect(button('GUARDAR')).toBeDisabled();
  await press('Reintentar');
  await waitFor(() => expect(states()).not.toContain(false));
  expect(button('GUARDAR')).toBeEnabled();
  // A valid code whose list of carriers is empty: loading succeeds, but there is nothing to
  // select.
  await type('Código postal', '8999');
  await screen.findByText('No hay medios de envío para este código postal.');
  expect(button('GUARDAR')).toBeDisabled();
});

// Each row has the words for the title, the server's behaviour and the expected message. Only a
// message that supportText recognises gets its own text; the others fall back to the general one.
test.each([
  ['cut off', { status: 'cut' }, 'Hubo un error, por favor intenta de nuevo'],
  ['refused', { status: 400, body: { message: 'Odd' } }, 'Hubo un error, por favor intenta de nuevo'],
  [
    'a matter for support',
    { status: 400, body: { message: 'Error 501' } },
    'Error 501: Contactá a atención al cliente',
  ],
])('an address that is %s stays in the form, and the next page doesn’t open', async (_, rule, text) => {
  await enter('carriers-one');
  await refreshStatistics();
  await open({ firstTimeSelling: true });
  await screen.findAllByRole('switch');
  await type('Calle', 'Belgrano');
  // Limited to PATCH, so that loading the user from the same path still works.
  await sandbox.answerOnce('/api/es_ar/users/*', { method: 'PATCH', ...rule });
  await press('CONTINUAR');
  await screen.findByText(text);
  await press('OK');
  // The step to the next page runs when sending is done, so a failure must leave the user here
  // with what she typed.
  expect(currentRoute()?.name).toBe('ShippingMethods');
  expect(valueOf('Calle')).toBe('Belgrano');
  expect(button('CONTINUAR')).toBeEnabled();
});
