/*
 * Runs the pages for a new e-mail or phone inside the whole app and checks what the user sees and
 * what is sent. A test opens a page with params, types, presses the button, then compares the open
 * dialogs and red fields with the expected ones. Accepted input must reach the server and lead to
 * the Validate page, and refused input must send nothing. The last tests cover the back key and an
 * answer that arrives after the user has left.
 */
import { act, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { currentRoute } from '~/navigation/navigation';
import type { SignInRoutes } from '~/navigation/signIn';
import { backHandlers } from '~/platform/back.web';
import { login } from '~/state/auth/signInCreators';
import { phoneRegister } from '~/state/auth/signInFamilies';
import { arrivesAt, dispatch, openSignIn, press, type, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, sent, comes } = withApp();
beforeEach(async () => {
  await dispatch(login('juli.paz', 'zofzof123'));
});

/**
 * Typing replaces the text of a box, so a test can call this again to correct a number.
 */
const typePhone = async ([countryCode, areaCode, number]: [string, string, string]) => {
  await type('Cód País', countryCode);
  await type('Cód área', areaCode);
  await type('Número', number);
};
/** Whether the line below the field is red. */
const isMarked = (label: string) => {
  // The input itself may not carry the border, so this climbs to the nearest ancestor with a
  // bottom colour. A label that isn't on the page gives null, so it counts as unmarked rather than
  // failing.
  const line = (node: ReactTestInstance | null): unknown =>
    node && (StyleSheet.flatten(node.props.style as ViewStyle)?.borderBottomColor ?? line(node.parent));
  return line(screen.queryByLabelText(label)) === '#ba0d0d';
};
const marks = () => ['Mail', 'Cód País', 'Cód área', 'Número'].filter(isMarked);
const dialogs = { form: /^Volvé a escribir tu celular/, same: 'No puede ser el mismo' };
/**
 * Gives the names of the open dialogs, so one comparison shows both that the right one is open and
 * that the other isn't.
 */
const open = () =>
  Object.entries(dialogs).flatMap(([name, text]) => (screen.queryByText(text) ? [name] : []));

test.each([
  ['Validar por Whatsapp', '/phone/whatsapp', 'por Whatsapp'],
  ['Validar por SMS', '/phone', 'por SMS'],
])('%s sends the number without its dash, and the PIN page comes', async (button, path, method) => {
  await openSignIn('PhoneRegister', { userName: 'juli.paz' });
  // With an empty number `isFilled` is false, so the press may not even open the dialog about the
  // form.
  await typePhone(['+549', '11', '']);
  await press(button);
  expect(open()).toEqual([]);
  // The prefix has 3 digits, the area 2 and the number 7. That makes 12, one short of the 13 that
  // the dialog asks for.
  await typePhone(['+549', '11', '4455667']);
  await press(button);
  expect([open(), marks()]).toEqual([['form'], ['Cód área', 'Número']]);

  await type('Número', '4455-6677');
  await press(button);
  await arrivesAt('Validate');
  expect(await sent(path)).toEqual([{ phone: '+5491144556677' }]);
  // The key has no fixed value, so it is split off and only checked to be positive.
  const { key, ...request } = currentRoute()!.params as SignInRoutes['Validate'];
  expect(request).toEqual({ userName: 'juli.paz', phone: '+5491144556677', method });
  expect(key).toBeGreaterThan(0);
});

test.each<[string, number | 'cut', string | RegExp]>([
  ['a number of somebody else', 409, 'Ya existe un usuario con ese telefono.'],
  ['a refusal', 400, /^Algo salió mal/],
  ['no answer', 'cut', /^Algo salió mal/],
  ['a server that is down', 503, 'Ups! Parece que hay un problema en nuestros servidores'],
])('%s is told once, and the number stays', async (_, status, text) => {
  await sandbox.answer('/users/*/phone', { status });
  await openSignIn('ValidatePhone', {});
  await typePhone(['+549', '11', '44556677']);
  await press('VALIDAR CON SMS');
  // ContactPage shows only the loader during a request, which unmounts the boxes. The number is
  // still there afterwards because usePhone holds it, not the field.
  expect(await screen.findByLabelText('Número')).toHaveProp('value', '44556677');
  await screen.findByText(text);
  await press('OK');
  // One OK has to be enough: a second dialog for the same failure would still show its button
  // here.
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
  expect(currentRoute()?.name).toBe('ValidatePhone');
});

const change = { userName: 'juli.paz', edit: true, isLoggedIn: true, config: true };

// The first number joins to exactly the `phone` param. The second has 12 digits instead of 13. The
// third has a blank as its area, which passes `isFilled` since it isn't an empty string, so
// `check` has to refuse it.
test.each<[string, [string, string, string], string[], string[]]>([
  ['the present number', ['+549', '11', '55500000'], ['same'], ['Cód País', 'Cód área', 'Número']],
  ['one that is too short', ['+549', '11', '5550000'], ['form'], ['Cód área', 'Número']],
  ['one from abroad without its area', ['+598', ' ', '5550000'], ['form'], []],
])('%s is not taken as a new one', async (_, phone, dialog, marked) => {
  await openSignIn('ValidatePhone', { ...change, phone: '+5491155500000' });
  await typePhone(phone);
  await press('VALIDAR CON SMS');
  expect([open(), marks()]).toEqual([dialog, marked]);
  expect(await sent('/phone')).toEqual([]);
});

test('only a valid new e-mail is sent, and the PIN page gets the params of this page', async () => {
  await openSignIn('ValidateEmail', { ...change, email: 'juli.paz@zof.test' });
  await type('Mail', 'juli@zof');
  await press('VALIDAR MAIL');
  expect([open(), marks()]).toEqual([[], ['Mail']]);
  await type('Mail', 'juli.paz@zof.test');
  await press('VALIDAR MAIL');
  expect([open(), marks()]).toEqual([['same'], ['Mail']]);

  // Differs from the present e-mail only in its capitals, yet counts as new and is sent as typed.
  await type('Mail', 'Juli.Paz@zof.test');
  await press('VALIDAR MAIL');
  await arrivesAt('Validate');
  expect(await sent('/email')).toEqual([{ email: 'Juli.Paz@zof.test' }]);
  expect(currentRoute()?.params).toMatchObject({
    ...change,
    email: 'Juli.Paz@zof.test',
    phone: null,
    firstPinAction: false,
    field: 'mail',
  });
});

// Without a present e-mail or phone the page stays, unless it is optional, as ValidatePhone is
// here. An `edit` that is defined leads to editInfo, even when it is false.
test.each<['ValidateEmail' | 'ValidatePhone' | 'PhoneRegister', object, string]>([
  ['PhoneRegister', {}, 'PhoneRegister'],
  ['ValidateEmail', {}, 'ValidateEmail'],
  ['ValidateEmail', { email: 'juli.paz@zof.test' }, 'Home'],
  ['ValidatePhone', {}, 'Home'],
  ['ValidatePhone', { edit: false }, 'editInfo'],
])('the back key leads from %s %j to %s', async (name, params, destination) => {
  await openSignIn(name, params);
  await act(async () => backHandlers.at(-1)?.());
  expect(currentRoute()?.name).toBe(destination);
});

test('no dialog opens after the user has left the page', async () => {
  await sandbox.answer('/users/*/phone', { status: 400, delay: HELD });
  await openSignIn('ValidatePhone', {});
  await typePhone(['+549', '11', '44556677']);
  await press('VALIDAR CON SMS');
  await act(async () => backHandlers.at(-1)?.());
  await sandbox.sendLate();
  await comes(phoneRegister.errored);
  // Gives React one more turn after the failure, so that a dialog, if one were coming, would be on
  // the screen before the check.
  await act(async () => undefined);
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
});
