/*
 * Builds the help centre from two lists of article titles, keyed by id. The home page turns both
 * lists into links, and an article page looks its title up in the merged list and puts it above a
 * text that is the same for all.
 */
import { escape, page } from './layout';

const buying = {
  360056405332: '¿Cómo puedo pagar mi compra?',
  360056864651: '¿Puedo comprar varios productos en un mismo pedido?',
  360058592151: '¿Cómo hago el seguimiento de mi compra?',
  360056405912: '¿Qué pasa si no me queda bien o no envían mi compra?',
  360056406972: '¿Cómo aplico un descuento?',
  360060660532: '¿Cómo aplico una promo del vestidor?',
  360056557151: '¿Cómo funcionan los cambios?',
  4731504442253: 'Arrepentirme de una compra',
};
const selling = {
  360056110632: '¿Qué productos puedo vender?',
  360059914172: '¿Cómo tienen que ser las fotos?',
  360059911872: '¿Cuál es la comisión de venta?',
  360056113792: '¿Cómo envío mis ventas?',
  360056800551: '¿Cómo cobro mis ventas?',
  360056339272: '¿Cuándo me liberan el crédito de una venta?',
  17548553718797: '¿Por qué me piden el CUIT o CUIL?',
  360056342772: '¿Cómo me convierto en vendedora Premium?',
};
const titles: Record<string, string> = { ...buying, ...selling };

/**
 * Titles go into the HTML as they are, so markup characters in a new title must be written as
 * entities.
 */
const links = (articles: object) =>
  `<ul>${Object.entries(articles)
    .map(([id, title]) => `<li><a href="/hc/es/articles/${id}">${title}</a></li>`)
    .join('')}</ul>`;

// The app opens these two links as its own screens.
const contact =
  '<h2>¿Necesitás más ayuda?</h2><p><a href="/ayuda/nueva-consulta?subject=&order=">Escribinos</a> o mirá ' +
  '<a href="/hc/es/signin?return_to=%2Fhc%2Fes%2Frequests">tus consultas</a>.</p>';

export const helpHome = () =>
  page(
    '¿En qué te ayudamos?',
    `<h2>Para comprar</h2>${links(buying)}<h2>Para vender</h2>${links(selling)}${contact}`,
  );

/**
 * All articles share one text. The URL may continue with a title after the id,
 * "360056110632--Qué-puedo-vender-", which is used for ids that aren't listed above.
 */
export function helpArticle(segment: string) {
  // "360056110632--Qué-puedo-vender-" gives the id "360056110632" and the slug
  // "Qué-puedo-vender-". A segment that doesn't start with a digit leaves both empty.
  const [, id = '', slug = ''] = /^(\d+)-*(.*)$/.exec(segment) ?? [];
  // A listed id wins over the slug. For an unlisted one, "123--Mi-duda-" becomes "Mi duda", and
  // without a slug the title is "Ayuda".
  const title = (Object.hasOwn(titles, id) && titles[id]) || slug.replace(/-+/g, ' ').trim() || 'Ayuda';
  return page(
    title,
    `<p>Te lo contamos paso a paso.</p>
    <h2>Antes de empezar</h2><p>Tené a mano el número de tu pedido: lo encontrás en Mis compras o en Mis ventas.</p>
    <h2>Qué hacer</h2><p>Abrí el pedido, tocá la opción que corresponda y seguí las indicaciones. Te avisamos por mail y en la app cada vez que haya una novedad.</p>
    ${contact}<small>Artículo ${escape(id)}</small>`,
  );
}
