import { refuse } from '../core/refuse';

/** What a person types to see how the app tells of a failure elsewhere: this street, or an account number like that. */
export function mustWork(typed: string) {
  if (!/^error 501$|^\d{18}0501$/i.test(typed.trim())) return;
  throw refuse(400, 'Error 501: no pudimos comunicarnos con el otro sistema');
}
