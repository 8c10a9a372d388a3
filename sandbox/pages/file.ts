import { readFileSync } from 'node:fs';

const sent = (path: string, type: string) =>
  new Response(readFileSync(path), { headers: { 'Content-Type': `${type}; charset=utf-8` } });

/** A page that is kept in an HTML file, because it has its own script. */
export const fileAsPage = (path: string) => sent(path, 'text/html');
export const fileAsScript = (path: string) => sent(path, 'text/javascript');
