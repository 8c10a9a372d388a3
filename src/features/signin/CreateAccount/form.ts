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
/** No two accounts have the same. */
export type Identifier = 'email' | 'userName';
export const isIdentifier = (field: FieldName): field is Identifier =>
  field === 'email' || field === 'userName';

export interface Form {
  values: Values;
  /** How each field did when it was last looked at: false is good. The server may have owed the answer. */
  errors: Partial<Record<FieldName, boolean | 'unanswered'>>;
  /** The texts that nobody else had when the server was last asked. */
  free: Partial<Record<Identifier, string>>;
  /** What needn't be typed: Apple has told it, or it is a password for nobody to know. */
  hidden: FieldName[];
  /** A brand's, not a person's. */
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

/** Whose rule looks at this field too. */
const dependent: Partial<Record<FieldName, FieldName>> = {
  email: 'password',
  userName: 'password',
  password: 'repeatPassword',
};

/** Looks at one field, and at the one that depends on it. */
export function check(form: Form, field: FieldName): Form {
  const { values } = form;
  // There is nothing to repeat yet.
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
/** Whether the form can be sent, as far as is known. What nobody has looked at yet is looked at then. */
export const isReady = (form: Form): boolean =>
  required(form).every((field) =>
    field in form.errors ? form.errors[field] !== true : rules[field](form.values),
  );

/** What the server said of a text that is still in the field. */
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

/** Where the keyboard leads from one field. */
export const nextField = ({ hidden, showroom }: Form, field: TypedField): TypedField | undefined =>
  typed
    .slice(typed.indexOf(field) + 1)
    .find((name) => !hidden.includes(name) && (showroom || (name !== 'network' && name !== 'showroomWeb')));
