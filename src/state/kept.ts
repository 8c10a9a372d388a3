import type { UnansweredPayment } from '~/base/purchase/unanswered';
import type { AppState } from './slices';

/** The slices that are saved on the device. */
export const KEPT = ['auth', 'category', 'searches', 'device', 'settings', 'unanswered'] as const;
export type Kept = Pick<AppState, (typeof KEPT)[number]>;
type Stored = { [Slice in keyof Kept]?: Partial<Kept[Slice]> };

/**
 * After an update of the app the saved slices still have their old form. Each function converts them from one
 * version to the next, the first one from version 0 to 1.
 */
const upgrades: ((older: Stored) => Stored)[] = [unansweredApart];

/** The payments without an answer were among the settings. */
function unansweredApart({ settings = {}, ...others }: Stored): Stored {
  type Older = Omit<UnansweredPayment, 'id' | 'before'>;
  const { openPayments = [], ...rest } = settings as { openPayments?: Older[] };
  const payments = openPayments.map((one) => ({ ...one, id: String(one.groupId), before: '' }));
  return { ...others, settings: rest, unanswered: { payments } };
}

/** Reads the saved slices, converted to the current version. Null if there are none or the text is damaged. */
export function readKept(text: string | null, steps = upgrades): Stored | null {
  try {
    const { version, state } = JSON.parse(text ?? '{}') as { version: number; state?: Stored };
    return state ? steps.slice(version).reduce((older, step) => step(older), state) : null;
  } catch {
    return null;
  }
}

/** The JSON of each slice, because most slices haven't changed since they were last saved. */
const texts = new WeakMap<object, string>();
function textOf(slice: object): string {
  const text = texts.get(slice) ?? JSON.stringify(slice);
  texts.set(slice, text);
  return text;
}

export const keptPart = (state: AppState) =>
  Object.fromEntries(KEPT.map((slice) => [slice, state[slice]])) as Kept;

/** The text that `readKept` reads. It doesn't contain the token, which is saved by `keepSignIn`. */
export function writeKept(state: AppState): string {
  const { auth, ...others } = keptPart(state);
  const slices = Object.entries({ ...others, auth: { ...auth, token: undefined } });
  const fields = slices.map(([name, slice]) => `"${name}":${textOf(slice)}`).join();
  return `{"version":${upgrades.length},"state":{${fields}}}`;
}

/** All fields of a slice that contain a list or a record. */
type Shapes<Slice> = {
  [Field in keyof Slice as Slice[Field] extends object | null | undefined ? Field : never]-?: unknown;
};
/** What these fields must contain, otherwise a page could crash. The first item of a list describes all items. */
const shapes: { [Slice in keyof Kept]: Shapes<Kept[Slice]> } = {
  auth: {
    roles: [''],
    pinOptions: {},
    appleData: {},
    userRecommends: [{}],
    statsPrivate: {},
    userDetails: {},
    paymentMethods: {},
    totals_myproducts: {},
    lastRouteParams: {},
    utmData: {},
  },
  category: {
    categoryStruct: [{ sub_categories: [{ sub_sub_categories: [{}] }] }],
    brandsAndSizes: { brands: [], sizes: [], tags: [] },
  },
  searches: { products: [''], closets: [''] },
  device: { userDevices: [{}], currentDevice: {} },
  settings: { toastQueue: [{}] },
  unanswered: { payments: [{ products: [''] }] },
};

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function isLike(value: unknown, shape: unknown): boolean {
  if (!isRecord(shape)) return !isRecord(value);
  if (Array.isArray(shape)) {
    const [one] = shape as unknown[];
    return Array.isArray(value) && (one === undefined || value.every((each) => isLike(each, one)));
  }
  return isRecord(value) && Object.entries(shape).every(([name, inner]) => isLike(value[name], inner));
}

/** The saved fields that a slice can use. None if one of its lists or records isn't as `shapes` describes it. */
export function understood<Name extends keyof Kept>(name: Name, kept: Stored[Name]): Partial<Kept[Name]> {
  const known: Fields = shapes[name];
  const fields = Object.entries(kept ?? {}).filter(([, value]) => value !== null);
  const isClear = ([field, value]: [string, unknown]) => isLike(value, known[field] ?? '');
  if (fields.some((field) => field[0] in known && !isClear(field))) return {};
  return Object.fromEntries(fields.filter(isClear)) as Partial<Kept[Name]>;
}
