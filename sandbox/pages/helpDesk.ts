import type { Routes } from '../core/server';

/** What a help desk gives to those whom it knows. */
const CREDENTIAL = /^Basic [\w+/=]{80}$/;

/** Anybody may read a ticket's file whose address she has; previews are for the app alone. */
export function helpDeskPreviews(routes: Routes) {
  routes.get('/help-desk/thumbnails/:photo{.+}', (c) =>
    CREDENTIAL.test(c.req.header('Authorization') ?? '')
      ? c.redirect(`/pictures/${c.req.param('photo')}/160.jpg`)
      : c.json({ message: 'Sign in first' }, 401),
  );
}
