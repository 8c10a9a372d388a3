import type { Routes } from '../core/server';

/** The form of the credentials that the app sends to the help desk. */
const CREDENTIAL = /^Basic [\w+/=]{80}$/;

/**
 * Previews of a ticket's files. They need the app's credentials, while the files themselves only need their
 * URL.
 */
export function helpDeskPreviews(routes: Routes) {
  routes.get('/help-desk/thumbnails/:photo{.+}', (c) =>
    CREDENTIAL.test(c.req.header('Authorization') ?? '')
      ? c.redirect(`/pictures/${c.req.param('photo')}/160.jpg`)
      : c.json({ message: 'Sign in first' }, 401),
  );
}
