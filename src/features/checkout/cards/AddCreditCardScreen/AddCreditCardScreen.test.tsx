/*
 * Types a new card into the real screen and follows it until `AddCardWebView` opens, with a
 * sandbox that answers the requests for the brand. Before each test the purchase and its payment
 * options are put into the store, because `useCardForm` compares the brand with them. The tests
 * cover the cleaning of each field, lengths that depend on the brand, a brand that is refused
 * late, and requests that fail.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import type { OrderGroupRecord } from '~/base/records/order';
import { setOrder } from '~/state/checkout/paymentCreators';
import { getPaymentMethods } from '~/state/checkout/paymentFamilies';
import { arrivesAt, press, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { enter, open, sandbox, store, sent } = withScreen('AddCreditCardScreen');

const groupId = 7;
/**
 * The two refused numbers further down depend on these values, one by the type of the card and the
 * other by the id of its brand. Without `options.Card` in the store the form would refuse nothing.
 */
const denied = { type_to_deny: ['prepaid_card'], ids_to_deny: ['lejana'] };
const options = { Card: { ...denied, gateway: true, aggregator: true } };

beforeEach(async () => {
  await enter();
  act(() => {
    const payload = { balance: { credit: 0, refunds: 0 }, options };
    store.dispatch(setOrder({ id: groupId } as OrderGroupRecord));
    store.dispatch(getPaymentMethods.done({ payload, groupId }));
  });
  await open({ groupId });
});

/**
 * A function, so that the button is looked up again after each render.
 */
const next = () => screen.getByRole('button', { name: 'Continuar' });
const field = (label: string) => screen.getByLabelText(label);
/** Resolves when the brand of the card is known. */
const typeNumber = async (number: string) => {
  await type('Número de tarjeta', number);
  await waitFor(() => expect(next()).toBeEnabled());
};

test('a card is typed field by field, is drawn meanwhile, and doesn’t get into the store', async () => {
  expect(screen.getByText('•••• •••• •••• ••••')).toBeVisible();
  // The space is removed from the value, which leaves 450012. The drawing fills it up to 16
  // characters.
  await type('Número de tarjeta', '4500 12');
  expect(screen.getByText('4500 12•• •••• ••••')).toBeVisible();
  expect(next()).toBeDisabled();
  // Without the hyphens these are 18 digits, and the last two are cut off.
  await typeNumber('4500-1200-0000-1111-99');
  expect(screen.getByText('4500 1200 0000 1111')).toBeVisible();

  await press('Continuar');
  await type('Nombre y apellido', 'Julia "Lu" Paz');
  expect(screen.getByText('JULIA "LU" PAZ')).toBeVisible();
  await press('Continuar');
  // Becomes "07/20", which has the right length of five, so it is the date itself that is
  // rejected.
  await type('Fecha de expiración', '0720');
  expect(next()).toBeDisabled();
  await screen.findByText(/la tarjeta tiene que estar vigente$/);
  await type('Fecha de expiración', '0739');
  await press('Continuar');
  await type('Código de seguridad', '12');
  expect(next()).toBeDisabled();
  await type('Código de seguridad', '1234');
  await press('Continuar');
  expect(screen.getByText('Ingresá DNI')).toBeVisible();
  await type('Número de documento del titular', '1234567');
  expect(next()).toBeDisabled();
  // Not while she is typing.
  expect(screen.queryByText(/^El DNI debe tener/)).toBeNull();
  await screen.findByText('El DNI debe tener al menos 8 dígitos');

  const [back] = screen.getAllByRole('button', { name: 'Volver' });
  fireEvent.press(back!);
  expect(screen.getByText('Agregar tarjeta')).toBeVisible();
  // The step changes but the form is kept, so the code is still there, cut from "1234" to three
  // digits.
  expect(field('Código de seguridad').props.value).toBe('123');
  await press('Continuar');
  await type('Número de documento del titular', '12.345.678');
  await press('Continuar');
  await arrivesAt('AddCardWebView');
  const typed = {
    number: '4500120000001111',
    name: 'Julia "Lu" Paz',
    exp: '07/39',
    code: '123',
    dni: '12345678',
  };
  expect(currentRoute()?.params).toMatchObject({
    data: { ...typed, issuer: { id: 'andina' } },
  });
  // The card travels in the params of the route, and its number must not be found anywhere in the
  // store.
  expect(JSON.stringify(store.getState())).not.toContain('4500120000001111');
});

test('the length of the number depends on the brand, also when another number is pasted', async () => {
  await type('Número de tarjeta', '3700120000001111');
  // The brand is requested by the first six digits, so the shorter number that follows needs no
  // second request.
  await waitFor(async () => expect(await sent('/card/issuer')).toHaveLength(1));
  await type('Número de tarjeta', '370012000000111');
  // The usual length is 16. A number of 15 digits is accepted only after the issuer's settings
  // have arrived.
  await waitFor(() => expect(next()).toBeEnabled());
  expect(screen.getByText('3700 1200 0000 111•')).toBeVisible();
  // The new number doesn't start with the digits of the known issuer, so `change` cuts it at 16.
  // With the old brand's 15 the last digit would be lost.
  await type('Número de tarjeta', '9900120000001111');
  await waitFor(() => expect(next()).toBeEnabled());
  expect(field('Número de tarjeta').props.value).toBe('9900120000001111');
});

test('if the request for the brand fails, it is sent again when the number changes', async () => {
  await sandbox.answerOnce('/financial/card/issuer*', { status: 500 });
  await type('Número de tarjeta', '370012000000111');
  // A change is only answered by a new request once the app knows that the first one has failed.
  await waitFor(async () => {
    await type('Número de tarjeta', '37001200000011');
    await type('Número de tarjeta', '370012000000111');
    expect(await sent('/card/issuer')).toHaveLength(2);
  });
  await waitFor(() => expect(next()).toBeEnabled());
});

test.each([
  ['4600120000001111', 'a prepaid card'],
  ['5999120000001111', 'a brand that is not taken'],
])('%s, %s, is refused at once, even if the user is already typing the next field', async (number) => {
  // The answer is held back so that the form moves on to the name first. 16 digits are enough for
  // that while the brand is unknown.
  await sandbox.answer('/financial/card/issuer*', { delay: HELD });
  await type('Número de tarjeta', number);
  await press('Continuar');
  await type('Nombre y apellido', 'Ju');
  await sandbox.sendLate();
  expect(
    await screen.findByText('La tarjeta ingresada no puede ser utilizada para esta compra'),
  ).toBeVisible();
  await press('OK');
  // The refusal has led back to the first step and emptied the number, so the buyer can type
  // another card.
  expect(field('Número de tarjeta').props.value).toBe('');
  expect(next()).toBeDisabled();
});

// The connection breaks, the server fails, the body has the wrong shape, or the result lacks its
// fields. Without an issuer `stepOf` leaves the length at 16, so the buyer can still go on.
test.each([
  { status: 'cut' },
  { status: 500 },
  { status: 200, body: [] },
  { status: 200, body: { results: [{}] } },
])('a card can be typed even if its brand is unknown (%j)', async (rule) => {
  await sandbox.answer('/financial/card/issuer*', rule);
  await typeNumber('4500120000001111');
  await press('Continuar');
  expect(field('Nombre y apellido')).toBeVisible();
});
