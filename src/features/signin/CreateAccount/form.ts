import { birthDayOf, isEmail, isName, isNickname, isPassword, isWebAddress } from '~/base/fieldRules';

export const EMPTY = {
  firstName: '',
  surName: '',
  birthDate: '',
  gender: '',
  email: '',
  userName: '',
  password: '',
  repeatPassword: '',
  network: '',
  showroomWeb: '',
};
export type Values = typeof EMPTY;
export type FieldName = keyof Values;
/** The fields that no two accounts may have in common. */
export type Identifier = 'email' | 'userName';
export const isIdentifier = (field: FieldName): field is Identifier =>
  field === 'email' || field === 'userName';

export interface Form {
  values: Values;
  /**
   * The result of each field's last check: false if it is right, true if it is wrong, 'unanswered' if the server
   * couldn't be asked.
   */
  errors: Partial<Record<FieldName, boolean | 'unanswered'>>;
  /** The e-mail and the nickname that the server has last reported as free. */
  free: Partial<Record<Identifier, string>>;
  /** Fields that the user doesn't fill in: Apple has sent the text, or the app has made up a password. */
  hidden: FieldName[];
  /** The form of a brand, not of a person. */
  showroom: boolean;
}

const rules: Record<FieldName, (values: Values) => boolean> = {
  firstName: ({ firstName }) => isName(firstName),
  surName: ({ surName }) => isName(surName),
  birthDate: ({ birthDate }) => birthDayOf(birthDate) !== null,
  gender: ({ gender }) => gender !== '',
  email: ({ email }) => isEmail(email),
  userName: ({ userName }) => isNickname(userName),
  password: ({ password, userName, email }) => isPassword(password, { username: userName, email }),
  repeatPassword: ({ password, repeatPassword }) => repeatPassword === password,
  network: ({ network }) => !network || isWebAddress(network),
  showroomWeb: ({ showroomWeb }) => !showroomWeb || isWebAddress(showroomWeb),
};

/** For each field the one whose rule also reads it, and which therefore has to be checked with it. */
const dependent: Partial<Record<FieldName, FieldName>> = {
  email: 'password',
  userName: 'password',
  password: 'repeatPassword',
};

/** Checks a field, and the one that depends on it. */
export function check(form: Form, field: FieldName): Form {
  const { values } = form;
  // Without a password there is nothing to compare: the missing password is the error.
  const looked = field === 'repeatPassword' && !values.password ? 'password' : field;
  const errors = { ...form.errors, [looked]: !rules[looked](values) };
  const other = dependent[field];
  if (other && values[other]) errors[other] = !rules[other](values);
  return { ...form, errors };
}

/** In the order of the page. */
const required = ({ showroom }: Form): FieldName[] => [
  'firstName',
  'surName',
  ...(showroom ? [] : (['birthDate', 'gender'] as const)),
  'email',
  'userName',
  'password',
  'repeatPassword',
];
export const checkAll = (form: Form): Form => required(form).reduce(check, form);
export const firstWrong = (form: Form) => required(form).find((field) => form.errors[field] !== false);
/** Whether the button is enabled. Fields that haven't been checked yet are checked here, without marking them. */
export const isReady = (form: Form): boolean =>
  required(form).every((field) =>
    field in form.errors ? form.errors[field] !== true : rules[field](form.values),
  );

/** Stores the server's response about a text. Only call it if the field still has that text. */
export function answered(form: Form, field: Identifier, answer: 'free' | 'taken' | 'unanswered'): Form {
  if (answer === 'free') return { ...form, free: { ...form.free, [field]: form.values[field] } };
  return {
    ...form,
    free: { ...form.free, [field]: undefined },
    errors: { ...form.errors, [field]: answer === 'taken' || answer },
    hidden: form.hidden.filter((name) => name !== field),
  };
}

const typed = [
  'firstName',
  'surName',
  'email',
  'userName',
  'password',
  'repeatPassword',
  'network',
  'showroomWeb',
] as const;
export type TypedField = (typeof typed)[number];

/** The field that gets the focus when the user presses "next" on the keyboard. */
export const nextField = ({ hidden, showroom }: Form, field: TypedField): TypedField | undefined =>
  typed
    .slice(typed.indexOf(field) + 1)
    .find((name) => !hidden.includes(name) && (showroom || (name !== 'network' && name !== 'showroomWeb')));
