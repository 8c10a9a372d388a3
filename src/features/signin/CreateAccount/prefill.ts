import { isPassword } from '~/base/fieldRules';
import type { SignInRoutes } from '~/navigation/signIn';
import { randomHex } from '~/platform/random';
import type { AuthState } from '~/state/auth/state';
import { check, EMPTY, type FieldName, type Form } from './form';

const names: FieldName[] = ['firstName', 'surName'];

/** The only password of who comes from Apple. She may choose her own later. */
function hiddenPassword(email: string): string {
  const password = randomHex(14);
  return isPassword(password, { email }) ? password : hiddenPassword(email);
}

/** Who comes from Apple types only what Apple hasn't told, and no password. */
function appleValidations(form: Form): Form {
  const password = hiddenPassword(form.values.email);
  const filled = { ...form, values: { ...form.values, password, repeatPassword: password } };
  const checked = [...names, 'email' as const, 'password' as const].reduce(check, filled);
  const told = Object.keys(checked.errors) as FieldName[];
  return { ...checked, hidden: told.filter((field) => checked.errors[field] === false) };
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
  if (appleToken) return appleValidations(empty);
  return user ? names.reduce(check, empty) : empty;
}
