import { readFileSync } from 'node:fs';

/** A page with scripts of its own, written out in a file. */
export const fileAsPage = (path: string) =>
  new Response(readFileSync(path), { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
