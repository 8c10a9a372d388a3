import type { Sandbox } from '../core/sandbox';
import type { Routes } from '../core/server';

/** What a help desk gives to those whom it knows. */
const CREDENTIAL = /^Basic [\w+/=]{80}$/;

/** The files of the help desk's tickets. Anybody may read one whose address she has; previews are for the app alone. */
export function helpDeskFiles(routes: Routes, sandbox: Sandbox) {
  routes.get('/help-desk/files/:name', (c) => {
    const upload = sandbox.market.uploads.get(c.req.param('name'));
    if (!upload) return c.notFound();
    return new Response(upload.bytes as BodyInit, { headers: { 'Content-Type': upload.type } });
  });
  routes.get('/help-desk/thumbnails/:photo{.+}', (c) =>
    CREDENTIAL.test(c.req.header('Authorization') ?? '')
      ? c.redirect(`/pictures/${c.req.param('photo')}/160.jpg`)
      : c.json({ message: 'Sign in first' }, 401),
  );
}
