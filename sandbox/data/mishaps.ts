import { refuse } from '../core/refuse';

/**
 * Fails on purpose for the street "Error 501" and for bank accounts that end in 0501, so that people can see
 * how the app shows the failure of another system. The app takes this one: 0000003100000000060501.
 */
export function mustWork(typed: string) {
  if (!/^error 501$|^\d{18}0501$/i.test(typed.trim())) return;
  throw refuse(400, 'Error 501: no pudimos comunicarnos con el otro sistema');
}
