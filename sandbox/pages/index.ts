import { serveStatic } from '@hono/node-server/serve-static';
import type { Context } from 'hono';
import { join } from 'node:path';
import type { Sandbox } from '../core/sandbox';
import type { Routes } from '../core/server';
import { fileAsPage, fileAsScript } from './file';
import { helpArticle, helpHome } from './help';
import { helpDeskPreviews } from './helpDesk';
import { page } from './layout';
import { legalPage } from './legal';
import { livePage } from './live';
import { programmePages } from './programme';

/**
 * A file with a hash in its name never changes, so browsers cache it for good. All others are requested each
 * time.
 */
const keepByName = (path: string, c: Context) =>
  c.header(
    'Cache-Control',
    /[-.][0-9a-f]{32}[.@]/.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
  );

/**
 * Serves the web site and the help centre. If `app` is given, all other paths lead to the built browser app.
 */
export function pages(routes: Routes, sandbox: Sandbox, app?: string) {
  /**
   * Adds a page under a path that the app uses too. If the app is served here, only its frames get this page.
   */
  const framed = (path: string, show: (name: string) => Response | undefined) =>
    routes.get(path, async (c, next) => {
      const wanted = !app || c.req.header('Sec-Fetch-Dest') === 'iframe';
      return (wanted && show(c.req.param('name') ?? '')) || next();
    });

  framed('/', helpHome);
  framed('/ayuda/:name', legalPage);
  framed('/live', () => livePage(sandbox.market));
  helpDeskPreviews(routes);
  programmePages(routes);
  routes.get('/messenger/ekr/snippet.js', () => fileAsScript(join(__dirname, 'messenger.js')));
  routes.get('/mobilev2.html', () => fileAsPage(join(__dirname, 'card.html')));
  routes.get('/hc/es/articles/:article', (c) => helpArticle(c.req.param('article')));
  routes.get('/hc/es/categories/:category', helpHome);

  const elsewhere = () => page('Este enlace se abre en la app', '<p>Volvé a la app para verlo.</p>');
  if (app) {
    // The app shows pages of the web site in frames. It must never load itself there.
    framed('*', elsewhere);
    routes.get('/api/*', (c) => c.notFound());
    const files = { root: app, precompressed: true, onFound: keepByName };
    routes.get('*', serveStatic(files), serveStatic({ ...files, path: 'index.html' }));
  } else {
    routes.get('*', (c) => (c.req.header('Accept')?.includes('text/html') ? elsewhere() : c.notFound()));
  }
}
