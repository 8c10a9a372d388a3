import type { Upload } from './fields';
import { refuse, type Refusal } from './refuse';

const LARGEST_BODY = 64 * 1024 * 1024;

type Bag = Record<string, unknown>;

/** A request whose body was read and parsed, so that all other code works with plain values. */
export interface Received {
  method: string;
  path: string;
  search: string;
  query: Bag;
  headers: Record<string, string>;
  /**
   * The parsed JSON, or the texts and uploads of a form. If the body can't be parsed, this is the start of
   * its text, and `fault` is the error to respond with.
   */
  body: unknown;
  fault?: Refusal;
  /** Resolves when a payment that a rule delays is to be made. */
  work?: Promise<void>;
}

/** Turns "a[]=1&a[]=2&b=3" into {a: ['1', '2'], b: '3'}. */
function grouped(pairs: Iterable<[string, unknown]>): Bag {
  const values: Bag = Object.create(null);
  for (const [name, value] of pairs) {
    const listed = /^(.+)\[\d*\]$/.exec(name)?.[1];
    const before = listed && values[listed];
    if (!listed) values[name] = value;
    else if (Array.isArray(before)) before.push(value);
    else values[listed] = [value];
  }
  return values;
}

async function bytesOf(request: Request): Promise<Uint8Array> {
  const parts: Uint8Array[] = [];
  let size = 0;
  const reader = request.body?.getReader();
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    size += part.value.byteLength;
    if (size > LARGEST_BODY) throw refuse(400, 'The body is too large');
    parts.push(part.value);
  }
  return Buffer.concat(parts);
}

async function readForm(bytes: Uint8Array, type: string): Promise<Bag> {
  const form = await new Response(bytes as BodyInit, { headers: { 'content-type': type } }).formData();
  // TypeScript sees React Native's FormData here, which isn't iterable. Node's is.
  const parts = [...(form as unknown as Iterable<[string, string | File]>)];
  const read = parts.map(async ([name, part]): Promise<[string, string | Upload]> => {
    if (typeof part === 'string') return [name, part];
    return [name, { name: part.name, type: part.type, bytes: new Uint8Array(await part.arrayBuffer()) }];
  });
  return grouped(await Promise.all(read));
}

async function readBody(request: Request): Promise<Pick<Received, 'body' | 'fault'>> {
  let bytes = new Uint8Array();
  try {
    bytes = (await bytesOf(request)) as typeof bytes;
    const type = request.headers.get('content-type') ?? '';
    if (!bytes.byteLength) return { body: undefined };
    if (/^(multipart\/form-data|application\/x-www-form-urlencoded)/i.test(type)) {
      return { body: await readForm(bytes, type) };
    }
    return { body: JSON.parse(new TextDecoder().decode(bytes)) };
  } catch (error) {
    const fault = error instanceof Error && 'status' in error ? (error as Refusal) : undefined;
    const start = new TextDecoder().decode(bytes.subarray(0, 2000));
    return { body: start, fault: fault ?? refuse(400, 'The body cannot be read') };
  }
}

export async function receive(request: Request): Promise<Received> {
  const { pathname, search, searchParams } = new URL(request.url);
  return {
    method: request.method,
    path: pathname,
    search,
    query: grouped([...searchParams].filter(([, value]) => value !== '')),
    headers: Object.fromEntries(request.headers),
    ...(await readBody(request)),
  };
}
