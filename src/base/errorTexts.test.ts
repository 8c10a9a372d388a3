/*
 * Checks that a known server message gets its own text, while unknown, empty or inherited keys
 * such as "toString" get the fallback.
 */
import { modalErrors, photoErrors } from './errorTexts';

test('messages of the server become texts of the app', () => {
  expect(modalErrors('The offer is lower than the min required')).toBe('Tu oferta es demasiado baja');
  for (const unknown of ['SQLSTATE[23000]', 'toString', '', null, undefined]) {
    expect(modalErrors(unknown)).toBe('Algo salió mal. Vuelve a intentarlo.');
    expect(photoErrors(unknown)).toBe('No determinado');
  }
});
