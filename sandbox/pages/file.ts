import { readFileSync } from 'node:fs';

const sent = (path: string, type: string) =>
  new Response(readFileSync(path), { headers: { 'Content-Type': `${type}; charset=utf-8` } });

/** A page with scripts of its own, written out in a file. */
export const fileAsPage = (path: string) => sent(path, 'text/html');
export const fileAsScript = (path: string) => sent(path, 'text/javascript');
