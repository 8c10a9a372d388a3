import { isPassword } from '../../../base/fieldRules';
import type { SignInRoutes } from '../../../navigation/signIn';
import { randomHex } from '../../../platform/random';
import type { AuthState } from '../../../state/auth/state';
import { check, EMPTY, type FieldName, type Form } from './form';

/** The only password of who comes from Apple. She may choose her own later. */
function hiddenPassword(email: string): string {
  const password = randomHex(14);
  return isPassword(password, { email }) ? password : hiddenPassword(email);
}

/** The form as it opens, with what a social network has told. */
export function prefill(
  { user, appleToken }: NonNullable<SignInRoutes['CreateAccount']>,
  appleData: AuthState['appleData'],
  showroom: boolean,
): Form {
  const kept = appleToken ? appleData : {};
  const values = {
    ...EMPTY,
    firstName: user?.first_name || kept.firstName || '',
    surName: user?.last_name || kept.lastName || '',
    email: user?.email || '',
  };
  const empty: Form = { values, errors: {}, free: {}, hidden: [], showroom };
  const names: FieldName[] = ['firstName', 'surName'];
  if (!appleToken) return user ? names.reduce(check, empty) : empty;

  const password = hiddenPassword(values.email);
  const filled = { ...empty, values: { ...values, password, repeatPassword: password } };
  const form = [...names, 'email' as const, 'password' as const].reduce(check, filled);
  const good = Object.keys(form.errors) as FieldName[];
  return { ...form, hidden: good.filter((field) => form.errors[field] === false) };
}
