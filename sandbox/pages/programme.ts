/*
 * Registers the routes of the ZAR EDU programme: a fixed page, a player script, and picture names
 * that redirect to drawings made elsewhere on this server. The table of drawings is built once,
 * when the module loads.
 */
import { join } from 'node:path';
import type { Routes } from '../core/server';
import { bannerPicture } from '../data/photos';
import { HERE } from '../core/answer';
import { fileAsScript } from './file';
import { page } from './layout';

/** The drawing for each step of the two how-tos. */
const steps = {
  howto_supplier_step: ['memo', 'handbag', 'label', 'money-bag'],
  howto_step: ['graduation-cap', 'handshake', 'camera', 'money-with-wings'],
};

/**
 * File names count from 1 while the arrays count from 0: "howto_step3.jpg" leads to the camera at
 * index 2. `HERE` is cut out of the banner's address, so that it redirects by path like the
 * others.
 */
const drawings: Record<string, string> = {
  'banner_app.jpg': bannerPicture(['dress', 'handbag'], 'eedf6c', 'Vendé más con|ZAR EDU').replace(HERE, ''),
  ...Object.fromEntries(
    Object.entries(steps).flatMap(([name, emblems]) =>
      emblems.map((emblem, i) => [`${name}${i + 1}.jpg`, `/pictures/logo/${emblem}/480.jpg`]),
    ),
  ),
};

const body = `<p>ZAR EDU acerca a quienes tienen ropa para vender con quienes saben venderla.</p>
  <h2>Tenés ropa y no tenés tiempo?</h2><p>Un revendedor de tu zona la recibe, la publica y la despacha. Vos cobrás la mitad.</p>
  <h2>Te gusta vender?</h2><p>Capacitate gratis, recibí prendas en consignación y cobrá una comisión por cada venta.</p>`;

/** The programme's part of the web site: its page, its pictures, and a player for its videos. */
export function programmePages(routes: Routes) {
  routes.get('/media/player.js', () => fileAsScript(join(__dirname, 'player.js')));
  routes.get('/media/zaredu/:name', (c) => {
    const name = c.req.param('name');
    // Only names in the table redirect; the check on own keys turns away inherited ones.
    return Object.hasOwn(drawings, name) ? c.redirect(drawings[name]!) : c.notFound();
  });
  routes.get('/zar-edu', () => page('ZAR EDU', body));
}
