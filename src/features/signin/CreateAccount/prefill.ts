import { isPassword } from '~/base/fieldRules';
import type { SignInRoutes } from '~/navigation/signIn';
import { randomHex } from '~/platform/random';
import type { AuthState } from '~/state/auth/state';
import { check, EMPTY, type FieldName, type Form } from './form';

const names: FieldName[] = ['firstName', 'surName'];

/** A random password for a user who registers with Apple. She can replace it later. */
function hiddenPassword(email: string): string {
  const password = randomHex(14);
  return isPassword(password, { email }) ? password : hiddenPassword(email);
}

/** Hides the password, and the fields that Apple has filled in with valid texts. */
function appleValidations(form: Form): Form {
  const password = hiddenPassword(form.values.email);
  const filled = { ...form, values: { ...form.values, password, repeatPassword: password } };
  const checked = [...names, 'email' as const, 'password' as const].reduce(check, filled);
  const told = Object.keys(checked.errors) as FieldName[];
  return { ...checked, hidden: told.filter((field) => checked.errors[field] === false) };
}

/** The form when the page opens, filled in with what Apple or Google has sent. */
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
