/** Addresses of this server are kept without its origin: each asker gets the one by which it came. */
export const HERE = 'sandbox://here';

export function answer(value: unknown, origin: string): Response {
  if (value instanceof Response) return value;
  if (value === undefined) return new Response(null, { status: 204 });
  const json = JSON.stringify(value).replaceAll(HERE, origin);
  return new Response(json, { headers: { 'Content-Type': 'application/json' } });
}
