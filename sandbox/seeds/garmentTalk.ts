/*
 * Makes up Spanish descriptions for products from lists of phrases and a few dice rolls.
 * `describe` joins the garment, its material, a detail, its condition and sometimes measurements,
 * a story and a farewell. `agree` then fits the endings to the gender and number of the garment,
 * so phrases can be written once with "@" in place of the ending. Alternatives within a text are
 * separated by "|", which therefore can't appear inside a phrase.
 */
import type { Product } from '../data/model';
import { titleOf } from '../data/products';
import type { Dice } from './dice';

/** Details for the descriptions of each garment. They follow after a start such as "Vestido de lino, ...". */
const details: Record<string, string> = {
  Vestido:
    'largo midi y con bolsillos|con breteles regulables, súper fresco|cruzado, se ata a la cintura|entallado arriba y con vuelo abajo',
  Remera:
    'corte recto|oversize, queda divina anudada|cuello redondo, tela gruesita que no transparenta|básica que va con todo',
  Blusa: 'mangas con volados|escote en V y espalda linda|suelta, de las que salvan cualquier look',
  Camisa: 'entallada, no se arruga casi nada|corte amplio para usar abierta|con botones de nácar',
  Sweater:
    'súper abrigado y no pica|de punto grueso, bien amplio|cuello alto, abriga sin pesar|tejido a mano',
  Campera:
    'forrada por dentro, muy abrigada|cortita a la cintura|con cierre y bolsillos que funcionan|liviana, para media estación',
  Tapado: 'largo a la rodilla, cae perfecto|con forrería intacta|con hombreras que se pueden sacar',
  Jean: 'tiro alto, levanta cola|mom, con el ruedo sin tocar|recto, elastizado, comodísimo|oxford, largo para usar con tacos',
  Pollera: 'con tablas y cintura elastizada|larga, con tajo al costado|evasé, arriba de la rodilla',
  Short: 'tiro alto, con cordón|con bolsillos, ideal para el calor|largo bermuda',
  Kimono:
    'estampado a mano, se usa abierto sobre cualquier cosa|largo, con tajos a los costados|liviano, ocupa nada en la valija',
  Malla: 'enteriza, con taza soft|escote profundo en la espalda|reductora, contiene re bien',
  Bikini: 'triangulito con tiras para atar|corpiño con aro y bombacha alta',
  Bombacha: 'tiro alto, sin costuras|pack de una, cerrado',
  Botas:
    'caña alta, taco de 5 cm|cómodas para caminar todo el día|con cierre interno, entran fácil|suela de goma, no patinan',
  Zapatos: 'taco 8 cm, súper estables|clásicos, para la oficina|con plantilla acolchada',
  Mocasines: 'de vestir pero comodísimos|con suela cosida',
  Zapatillas:
    'livianas, para todos los días|con plataforma|suela impecable|acordonadas, vienen con cordones de repuesto',
  Sandalias: 'taco chino de 4 cm|con pulsera al tobillo|planas, re cómodas',
  Chatitas: 'en punta, estilizan un montón|blanditas, no marcan',
  Borcegos: 'con cierre al costado|suela track, altísimos|bien ablandados ya, no lastiman',
  Ojotas: 'para la playa o la pile|con brillitos en la tira',
  Cartera: 'entra la compu de 13|con correa larga desmontable|tres compartimentos y bolsillo con cierre',
  Mochila: 'con bolsillo antirrobo|chiquita pero rinde|con correas acolchadas',
  Sobre: 'para casamientos y salidas|con cadenita para colgar',
  Billetera: 'con monedero y lugar para ocho tarjetas|chiquita, entra en cualquier cartera',
  Bufanda: 'larga, da dos vueltas|muy suavecita',
  Sombrero: 'ala mediana, no se vuela|con cinta intercambiable',
  Anteojos: 'con filtro UV y estuche|marco grande, muy seventies',
  Collar: 'largo regulable|de semillas, hecho por una artesana de Jujuy',
  Anillo: 'regulable|medida 16, no se pone negro',
  Reloj: 'con pila nueva|malla de cuero cambiada hace poco|sumergible hasta 30 metros',
  Labial: 'mate, dura todo el día|humectante, con un toque de brillo',
  Crema: 'con aceite de rosa mosqueta|para piel sensible, 200 ml|vence recién el año que viene',
  'Vestido de fiesta':
    'largo al piso, con cola chiquita|espalda descubierta, una noche de uso|bordado a mano con mostacillas',
  Saco: 'con solapa de raso|estructurado, de pasarela',
  Bermuda: 'con bolsillos cargo|de vestir, corte slim',
  Traje: 'saco y pantalón, corte slim|dos botones, para casamiento o entrevista',
  Gorra: 'regulable atrás|visera curva',
  Maletín: 'entra notebook de 15|con combinación y llave',
  Remerita: 'con broches en el hombro|de algodón suavecito',
  Vestidito: 'con bombachita haciendo juego|con puntillas',
  Camperita: 'con orejitas en la capucha|polar, abrigadísima',
  Medias: 'pack de tres pares|antideslizantes',
  Buzo: 'frisa por dentro|con capucha y bolsillo canguro',
  Pantalón: 'con rodilleras|cintura ajustable por dentro',
  Ballerinas: 'con elástico, no se salen|para danza o para salir',
};

/**
 * One list for each condition, which the key type enforces, and "SHOP" for showrooms. Each "@"
 * stands for an ending, so "usad@" becomes "usadas" for "Zapatillas".
 */
const state: Record<Product['condition'] | 'SHOP', string> = {
  CONDITION_NEW_WITH_TAG:
    'Nuev@, con etiqueta.|Sin estrenar, todavía con la etiqueta puesta.|Me l@ regalaron y no es mi estilo. Con etiqueta!|' +
    'Etiqueta puesta y ticket, por si querés ver cuánto salía.|Me confundí de talle y se venció el cambio. Con etiqueta.',
  CONDITION_NEW_WITHOUT_TAG:
    'Nuev@, nunca l@ usé.|Le saqué la etiqueta y quedó en el placard.|Sin uso. Compra impulsiva, culpa mía.|' +
    'Nuev@: esperando una ocasión que nunca llegó.|Sin estrenar, pero ya sin etiqueta.|Nuev@, l@ compré online y no era para mí.',
  CONDITION_LIKE_NEW:
    'L@ usé una sola vez, para un cumple.|Impecable, dos usos como mucho.|Como nuev@, sin un solo detalle.|' +
    'Usad@ en una sesión de fotos y nada más.|Dos puestas. Me encanta, pero no l@ uso.|Impecable! Lavad@ y list@ para usar.',
  CONDITION_USED:
    'Usad@ pero muy bien cuidad@.|Con un detalle mínimo que se ve en las fotos; puest@ no se nota.|' +
    'Con signos lógicos de uso, por eso el precio.|Usad@ con amor, y con mucho por delante.|' +
    'Buen estado general. Preguntame y te mando más fotos.|L@ usé todo el año y sigo recibiendo piropos.',
  SHOP: 'De nuestra última tanda.|Diseño propio, quedan pocas unidades.|Nuev@, directo del taller.|Volvió el favorito de siempre.',
};

const stories =
  'De un viaje a Bariloche; acá casi no tuve ocasión.|Mi hermana me l@ pide todos los días, aprovechá antes que ella.|' +
  'Hago lugar porque me mudo.|L@ vendo porque cambié de talle.|Me costó decidirme, pero merece salir más que yo.|' +
  'Un clásico que no pasa de moda.|Recibí mil elogios cada vez que salimos.|Es de esas cosas que no se consiguen más.|' +
  'Lavado a mano, siempre con jabón neutro.|Tengo otras cosas del mismo estilo en mi vestidor.';

/** Replaces "@" by the ending that agrees with the garment: "l@ usé" becomes "la usé" for a shirt. */
function agree(text: string, garment: string) {
  // Only the first word counts: "Vestido de fiesta" is masculine because of "Vestido", whatever
  // follows.
  const [first = ''] = garment.split(' ');
  // Goes by the last letters. "nes" covers masculine plurals such as "Mocasines", "Bikini" is a
  // feminine exception, and everything else, such as "Jean" or "Reloj", gets "o".
  const ending = /as$/.test(first)
    ? 'as'
    : /(os|nes)$/.test(first)
      ? 'os'
      : /a$|^Bikini$/.test(first)
        ? 'a'
        : 'o';
  return text.replace(/(^|\s)([Ll])@(?=\s)/g, (_, before, l) => before + l + ending).replaceAll('@', ending);
}

/** Measurements that fit a size, worked out from its place in the list of sizes. */
function measures({ kind, size }: Pick<Product, 'kind' | 'size'>): string {
  // The position counts from 0, so the smallest size gets the base measurements below.
  const step = kind.sizes.findIndex(({ id }) => id === size.id);
  // One size says nothing about measurements, and the formulas below don't apply to children. The
  // caller copes with the empty text.
  if (kind.sizes.length === 1 || kind.top.name === 'Kids') return '';
  // Must come before the test for digits, because shoe sizes are numbers too and would get a waist
  // and hips. Size 37 gives 37 * 0.66 - 0.6 = 23.82, written as "23.8".
  if (kind.parent.name === 'Calzado') return `Plantilla: ${(Number(size.name) * 0.66 - 0.6).toFixed(1)} cm.`;
  // Sizes in digits get waist and hips, others a chest or bust. At position 2 that is "Cintura 70
  // cm, cadera 96." or "Busto 90 cm."
  if (/^\d+$/.test(size.name)) return `Cintura ${62 + step * 4} cm, cadera ${88 + step * 4}.`;
  return `${kind.top.name === 'Hombre' ? 'Pecho' : 'Busto'} ${80 + step * 5} cm.`;
}

/** Makes up a description as sellers write them, from a few words to several lines. */
export function describe(
  { roll, pick, happens }: Dice,
  product: Pick<Product, 'kind' | 'size' | 'condition' | 'tags' | 'brand' | 'seller'>,
  farewell: string,
): string {
  // The default covers a garment without an entry in `details`: it gives an empty text instead of
  // an error.
  const one = (texts = '') => pick(texts.split('|'));
  const garment = product.kind.node.singular;
  // Skips a material with the same name as the garment, which would read like "Jean de jean".
  const material = product.tags.find(({ type, name }) => type === 'MATERIAL' && name !== garment);
  const what = [happens(0.25) ? titleOf(product) : garment, material && `de ${material.name.toLowerCase()}`];
  const detail = one(details[garment]);
  // A detail that starts with "con", "de" or "para" follows directly, any other after a comma:
  // "Pollera con tablas y cintura elastizada", but "Camisa, entallada, no se arruga casi nada".
  const opening = what.filter(Boolean).join(' ') + (/^(con|de|para) /.test(detail) ? ' ' : ', ') + detail;
  // For a showroom the seller's role decides, and the condition of the product is ignored.
  const used = one(state[product.seller.roles.includes('ROLE_SHOWROOM') ? 'SHOP' : product.condition]);
  // Rolled once and compared with rising limits, so the shares are the gaps between them: 12% only
  // the condition, 28% with the opening, 30% also with measurements, and 30% the long form. A new
  // roll at each step would change these shares.
  const length = roll();
  const said =
    length < 0.12
      ? used
      : length < 0.4
        ? `${opening}. ${used}`
        : length < 0.7
          ? `${opening}. ${used} ${measures(product)}`
          : `${opening}. ${used}\n${measures(product)}\n${happens(0.5) ? one(stories) : ''}\n${farewell}`;
  // Missing measurements or a missing story leave empty lines or a space at the end, which are
  // removed here. `agree` runs on the finished text, so an "@" in the farewell is replaced as
  // well.
  return agree(said.replace(/\n+/g, '\n').trim(), garment);
}
