import { escape, page } from './layout';

const articles: Record<string, string> = {
  '360056110632': '¿Qué productos puedo vender?',
  '5157162177805': '¿Cómo hago un cambio?',
  '360056405332': '¿Cómo envío lo que vendí?',
  '360056113792': '¿Cuándo cobro mi venta?',
  '4731504442253': 'Arrepentirme de una compra',
};

const list = Object.entries(articles)
  .map(([id, title]) => `<li><a href="/hc/es/articles/${id}">${title}</a></li>`)
  .join('');

// Both links lead back into the app.
const contact =
  '<h2>¿Necesitás más ayuda?</h2><p><a href="/ayuda/nueva-consulta?subject=&order=">Escribinos</a> o mirá ' +
  '<a href="/hc/es/signin?return_to=%2Fhc%2Fes%2Frequests">tus consultas</a>.</p>';

export const helpHome = () => page('¿En qué te ayudamos?', `<ul>${list}</ul>${contact}`);

/** An address may carry the title behind the id: "360056110632--Qué-productos-puedo-vender-". */
export function helpArticle(segment: string) {
  const [, id = '', slug = ''] = /^(\d+)-*(.*)$/.exec(segment) ?? [];
  const title = (Object.hasOwn(articles, id) && articles[id]) || slug.replace(/-+/g, ' ').trim() || 'Ayuda';
  return page(
    title,
    `<p>Esto es un artículo del centro de ayuda. Acá se explica, paso a paso, lo que dice el título.</p>
    <h2>Antes de empezar</h2><p>Tené a mano el número de tu pedido: lo encontrás en Mis compras o en Mis ventas.</p>
    <h2>Paso a paso</h2><p>Abrí el pedido, tocá la opción que corresponda y seguí las indicaciones. Te avisamos por mail y en la app cada vez que haya una novedad.</p>
    ${contact}<small>Artículo ${escape(id)}</small>`,
  );
}
