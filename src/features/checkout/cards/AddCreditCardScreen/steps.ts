import type { CardIssuerRecord } from '~/base/records/checkout';
import type { NewCardForm } from '~/navigation/checkout';
import type { TextFieldProps } from '~/ui/inputs/TextField';

type CardField = Exclude<keyof NewCardForm, 'issuer'>;

interface Step {
  field: CardField;
  label: string;
  /** The drawing above the field. */
  face: 'front' | 'back' | 'dni';
  /** The minimum and the maximum length. */
  least: number;
  most: number;
  keyboard: TextFieldProps['keyboardType'];
  autoComplete?: TextFieldProps['autoComplete'];
  /** Removes characters that the field doesn't accept from a typed or pasted text. */
  clean: (text: string) => string;
}

const digits = (text: string) => text.replace(/\D/g, '');
/** Formats an expiry date as "MM/YY". Accepts for example "0729", and "07/2029" as a phone fills it in. */
export const asExpiry = (text: string) =>
  digits(text)
    .replace(/^(\d\d)20(\d\d)$/, '$1$2')
    .replace(/^(\d\d)(\d)/, '$1/$2');

const numbers = { keyboard: 'number-pad', clean: digits } as const;
const steps: Step[] = [
  {
    ...numbers,
    field: 'number',
    label: 'Número de tarjeta',
    face: 'front',
    least: 16,
    most: 16,
    keyboard: 'numeric',
    autoComplete: 'cc-number',
  },
  {
    field: 'name',
    label: 'Nombre y apellido',
    face: 'front',
    least: 1,
    most: 40,
    keyboard: 'default',
    autoComplete: 'cc-name',
    clean: (text) => text.trimStart(),
  },
  {
    field: 'exp',
    label: 'Fecha de expiración',
    face: 'front',
    least: 5,
    most: 5,
    keyboard: 'number-pad',
    autoComplete: 'cc-exp',
    clean: asExpiry,
  },
  {
    ...numbers,
    field: 'code',
    label: 'Código de seguridad',
    face: 'back',
    least: 3,
    most: 3,
    autoComplete: 'cc-csc',
  },
  { ...numbers, field: 'dni', label: 'Número de documento del titular', face: 'dni', least: 8, most: 10 },
];
export const LAST = steps.length - 1;

/** The length of the card's number and of its code depends on the brand, which `issuer` knows. */
export function stepOf(index: number, issuer?: CardIssuerRecord): Step {
  const step = steps[index]!;
  const own = issuer?.settings[0];
  const lengths = { number: own?.card_number?.length, code: own?.security_code?.length };
  const length = step.field in lengths ? lengths[step.field as keyof typeof lengths] : undefined;
  return length ? { ...step, least: length, most: length } : step;
}

/**
 * Whether a card is still valid, which it is until the last day of the month. `exp` is "MM/YY", and years from 69
 * on mean 1969 and later.
 */
export function isInDate(exp: string, now = new Date()): boolean {
  const [month = 0, year = 0] = exp.split('/').map(Number);
  const firstDayAfter = new Date(year + (year < 69 ? 2000 : 1900), month, 1);
  return month >= 1 && month <= 12 && now < firstDayAfter;
}

/** What is wrong with the value of the step's field. Undefined if it is accepted. */
export function errorIn({ field, least, most }: Step, value: string): string | undefined {
  const hasLength = value.length >= least && value.length <= most;
  if (hasLength && (field !== 'exp' || isInDate(value))) return undefined;
  const errors: Record<CardField, string> = {
    number: `El número de la tarjeta tiene ${least} dígitos`,
    name: 'Falta el nombre',
    exp: 'Revisá la fecha: la tarjeta tiene que estar vigente',
    code: `El código tiene ${least} dígitos`,
    dni: `El DNI debe tener al menos ${least} dígitos`,
  };
  return errors[field];
}
