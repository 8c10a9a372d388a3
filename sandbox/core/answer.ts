/**
 * Stands for the server's own origin in stored URLs. Every response replaces it by the origin of its request,
 * because a phone and this machine reach the sandbox under different ones.
 */
export const HERE = 'sandbox://here';

export function answer(value: unknown, origin: string): Response {
  if (value instanceof Response) return value;
  if (value === undefined) return new Response(null, { status: 204 });
  const json = JSON.stringify(value).replaceAll(HERE, origin);
  return new Response(json, { headers: { 'Content-Type': 'application/json' } });
}
