/*
 * Builds the lists of brands, tags and colours from compact strings, one entry for each
 * comma-separated row. The caller supplies `newId`, which is called once per row in the order of
 * the text, so the order of the rows is also the order in which ids are handed out. Each call
 * makes new entries with new ids, so anything that refers to them must use the list from the same
 * call.
 */
import type { ColorRecord, TagRecord } from '~/base/records/catalogue';
import type { Brand } from './model';

export type NewId = () => number;

/** The brand to choose if a product's brand isn't in the list. */
export const OTHER_BRAND = '-Otra-';

// The name, then ":" and the drawing in the logo. "*" marks a featured brand, "+" a popular one.
const brandNames =
  `${OTHER_BRAND},Abril Norte:compass*+,Alma Sur:sparkles*+,Bahía Lino:sailboat*,Caleta:spiral-shell,Casa Ceibo:hibiscus*+,` +
  'Cumbre:snow-capped-mountain,Doña Pampa:sheaf-of-rice+,Estepa:horse,Flor de Cardo:blossom*+,Glaciar:snowflake+,' +
  'Hilo Rojo:thread*,Jacarandá:cherry-blossom+,Kolla:llama,La Galera:top-hat,Lapacho,Luna Criolla:crescent-moon*+,' +
  'Malva:tulip+,Medialuna:croissant,Ñandú:feather,Ombú:deciduous-tree,Palo Santo,Quebracho,Río Manso:water-wave,' +
  'Sauce,Tacuara,Tierra Alta,Tilo:herb*,Trama,Urdimbre:yarn,Vidala,Yerba Buena:leafy-green,Zonda:wind-face+';

export const brands = (newId: NewId): Brand[] =>
  brandNames.split(',').map((row) => {
    // `Alma Sur:sparkles*+` gives the name Alma Sur, the emblem sparkles and both marks, while
    // `Lapacho` has no emblem and no marks. The name is matched lazily, so that marks right after
    // it don't become part of it.
    const [, name = '', emblem, marks = ''] = /^([^:]+?)(?::([a-z-]+))?([*+]*)$/.exec(row) ?? [];
    return { id: newId(), name, emblem, featured: marks.includes('*'), popular: marks.includes('+') };
  });

const tagNames: Record<TagRecord['type'], string> = {
  OCCASION: 'Casual,Trabajo,Fiesta,Casamiento,Playa,Deporte,Viaje',
  STYLE: 'Boho,Clásico,Vintage,Minimalista,Romántico,Rockero,Urbano',
  MATERIAL: 'Algodón,Lino,Seda,Lana,Hilo,Jean,Cuero,Gamuza,Encaje,Lycra,Lona,Goma',
};

/**
 * `Object.entries` types its keys as plain strings, hence the cast back to the tag type.
 */
export const tags = (newId: NewId): TagRecord[] =>
  Object.entries(tagNames).flatMap(([type, names]) =>
    names.split(',').map((name) => ({ id: newId(), name, type: type as TagRecord['type'] })),
  );

const colourNames =
  'Negro 2f2f33,Blanco f4f1ea,Gris 8d9096,Beige dcc9a8,Camel b98550,Marrón 6f4a35,Azul 34558b,Celeste 8fbfe0,' +
  'Verde 4f8a5b,Verde militar 6b6f47,Rojo c0392b,Bordó 7b2638,Rosa e7a1b0,Fucsia cf3a7c,Violeta 7a5aa6,' +
  'Amarillo e8c14a,Naranja e08240,Dorado c9a24b,Plateado b9bcc2,Multicolor gggggg';

/**
 * Cuts by position: `Verde militar 6b6f47` loses its last seven characters for the name and keeps
 * the last six for the colour. Names may therefore contain spaces, but a code must have exactly
 * six characters.
 */
export const colours = (newId: NewId): ColorRecord[] =>
  colourNames.split(',').map((row) => ({ id: newId(), name: row.slice(0, -7), hex: `#${row.slice(-6)}` }));
