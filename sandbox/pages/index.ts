import { serveStatic } from '@hono/node-server/serve-static';
import type { Context } from 'hono';
import { join } from 'node:path';
import type { Routes } from '../core/server';
import { fileAsPage } from './file';
import { helpArticle, helpHome } from './help';
import { page } from './layout';
import { legalPage } from './legal';

/** What has its fingerprint in its name never changes; the page that names it is asked for each time. */
const keepByName = (path: string, c: Context) =>
  c.header(
    'Cache-Control',
    /[-.][0-9a-f]{32}[.@]/.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
  );

/** The web site and the help centre; every other path is the app's, when one is served here. */
export function pages(routes: Routes, app?: string) {
  /** For addresses that the app has too: it shows these pages inside a frame. */
  const framed = (path: string, show: (name: string) => Response | undefined) =>
    routes.get(path, async (c, next) => {
      const wanted = !app || c.req.header('Sec-Fetch-Dest') === 'iframe';
      return (wanted && show(c.req.param('name') ?? '')) || next();
    });

  framed('/', helpHome);
  framed('/ayuda/:name', legalPage);
  routes.get('/mobilev2.html', () => fileAsPage(join(__dirname, 'card.html')));
  routes.get('/hc/es/articles/:article', (c) => helpArticle(c.req.param('article')));
  routes.get('/hc/es/categories/:category', helpHome);

  if (app) {
    routes.get('/api/*', (c) => c.notFound());
    const files = { root: app, precompressed: true, onFound: keepByName };
    routes.get('*', serveStatic(files), serveStatic({ ...files, path: 'index.html' }));
  } else {
    routes.get('*', (c) =>
      c.req.header('Accept')?.includes('text/html')
        ? page('Este enlace se abre en la app', '<p>Volvé a la app para verlo.</p>')
        : c.notFound(),
    );
  }
}
