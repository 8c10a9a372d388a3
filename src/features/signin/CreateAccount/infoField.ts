/*
 * Supplies the Spanish title and message of the error dialog on the registration page. Callers
 * pass a key and the nickname as it stands, though the nickname changes only the text for
 * `username`.
 */
import { passwordRule } from '~/base/fieldRules';

export type InfoKey =
  'email' | 'username' | 'password' | 'emailExists' | 'usernameExists' | 'invalid_username' | 'network';

/**
 * Takes for granted that the nickname has failed its check, so length alone picks the reason: 'ab'
 * is too short, 26 characters are too many, and for 'ana paz' (7) only the characters remain to
 * blame.
 */
function nicknameRule({ length }: string): string {
  if (length < 3) return 'El apodo debe contener al menos 3 caracteres.';
  if (length > 25) return 'El apodo debe contener como máximo 25 caracteres.';
  return 'El apodo debe contener únicamente números, letras, guiones o puntos. No debe contener espacios.';
}

/** The texts of the dialog about a wrong field. */
export const infoField = (key: InfoKey, userName: string): { title: string; message: string } =>
  ({
    email: { title: 'Error!', message: 'Ingresá un mail válido.' },
    username: { title: 'Error!', message: nicknameRule(userName) },
    password: { title: 'Error!', message: passwordRule },
    emailExists: {
      title: 'Ups! Ya existe un usuario con ese email',
      message: 'Cambiá el mail y volvé a intentarlo.',
    },
    usernameExists: {
      title: 'Ups! Ya existe un usuario con ese apodo',
      message: 'Cambiá el apodo y volvé a intentarlo.',
    },
    invalid_username: {
      title: 'Nombre de usuario invalido!',
      message: 'Cambiá el apodo y volvé a intentarlo.',
    },
    network: { title: 'Redes!', message: 'Agregar al menos una url de una red social o sitio web.' },
  })[key];
