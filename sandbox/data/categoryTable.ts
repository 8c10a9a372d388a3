/*
 * Holds the category tables for women, men and children as nested tuples: branches that contain
 * leaves, each with optional settings. categories.ts walks them from top to bottom, gives every
 * row an id and merges the settings over its defaults. The order of the rows matters, because rows
 * without a fixed id are numbered as they are met.
 */
import type { ProductCondition } from '~/base/labels/products';
import type { Garment } from '../pictures/garments';
import type { Scale } from './sizes';

/**
 * Whatever is set here is spread over the defaults of a node, so a property that is left out keeps
 * its default: both flags false and, for a leaf, all conditions allowed.
 */
export type More = {
  /**
   * Only the last four hex digits of the id; categories.ts puts the common beginning before them.
   * It must not equal another row's digits or fall among the counted ones, which start at "c001".
   */
  id?: string;
  disabled_shop?: boolean;
  disabled_sell?: boolean;
  /**
   * Replaces the default list as a whole and is not merged with it, so it has to name every
   * condition that is allowed.
   */
  allowed_product_condition?: ProductCondition[];
};
/**
 * The tuple is read by position. `name` and `singular` are both strings, so the compiler would not
 * notice if they were swapped. `scale` selects the sizes, and `price` is in thousands of pesos: 16
 * means about $16.000. `materials` is split at the commas without trimming and compared with the
 * names of tags, so "Lana, Seda" with a space would not match the tag "Seda".
 */
export type Leaf = [
  name: string,
  singular: string,
  garment: Garment,
  scale: Scale,
  price: number,
  materials: string,
  more?: More,
];
/**
 * The settings here apply to the branch's own node. Its leaves don't inherit them: each keeps its
 * defaults unless its own row says otherwise.
 */
export type Branch = [name: string, leaves: Leaf[], more?: More];

/**
 * Shared by several rows. A row that needs more spreads it and adds to it, as "Ropa interior" does
 * with `disabled_sell`.
 */
const onlyNew: More = { allowed_product_condition: ['CONDITION_NEW_WITH_TAG', 'CONDITION_NEW_WITHOUT_TAG'] };
/**
 * The empty list has to be written out, because a row without the property would allow all
 * conditions.
 */
const nothing: More = { allowed_product_condition: [] };
/**
 * The nodes receive the conditions in exactly this order, since the list is passed on as it
 * stands.
 */
const mixed: More = {
  allowed_product_condition: [
    'CONDITION_USED',
    'CONDITION_NEW_WITH_TAG',
    'CONDITION_LIKE_NEW',
    'CONDITION_NEW_WITHOUT_TAG',
  ],
};

// The ids "2b01" to "2b12" have to stay: the app's settings contain them.
export const women: Branch[] = [
  [
    'Ropa',
    [
      ['Vestidos', 'Vestido', 'dress', 'womenClothes', 16, 'Algodón,Lino,Seda', { id: '2b12' }],
      ['Remeras', 'Remera', 't-shirt', 'womenClothes', 6, 'Algodón'],
      ['Blusas', 'Blusa', 'womans-clothes', 'womenClothes', 8, 'Algodón,Seda'],
      ['Camisas', 'Camisa', 'shirt', 'womenClothes', 9, 'Algodón,Lino'],
      ['Sweaters', 'Sweater', 'sweater', 'womenClothes', 13, 'Lana,Hilo', { id: '2b11' }],
      ['Camperas', 'Campera', 'jacket', 'womenClothes', 24, 'Jean,Cuero,Gamuza', { id: '2b07' }],
      ['Tapados', 'Tapado', 'coat', 'womenClothes', 32, 'Lana,Gamuza', { id: '2b09' }],
      ['Jeans', 'Jean', 'jeans', 'womenBottoms', 14, 'Jean'],
      ['Polleras', 'Pollera', 'skirt', 'womenClothes', 9, 'Algodón,Jean,Gamuza', { id: '2b08' }],
      ['Shorts', 'Short', 'shorts', 'womenClothes', 7, 'Algodón,Lino', { id: '2b10' }],
      ['Kimonos', 'Kimono', 'kimono', 'womenClothes', 11, 'Seda,Algodón'],
      ['Mallas', 'Malla', 'one-piece-swimsuit', 'womenClothes', 9, 'Lycra'],
      ['Bikinis', 'Bikini', 'bikini', 'womenClothes', 8, 'Lycra', onlyNew],
      [
        'Ropa interior',
        'Bombacha',
        'briefs',
        'womenClothes',
        3,
        'Algodón',
        { ...onlyNew, disabled_sell: true },
      ],
      ['Disfraces', 'Disfraz', 'kimono', 'womenClothes', 10, 'Algodón', { disabled_shop: true, ...nothing }],
    ],
    { id: '2b02' },
  ],
  [
    'Calzado',
    [
      ['Botas', 'Botas', 'womans-boot', 'womenShoes', 28, 'Cuero,Gamuza', { id: '2b04' }],
      ['Zapatos', 'Zapatos', 'high-heeled-shoe', 'womenShoes', 20, 'Cuero,Gamuza', { id: '2b06' }],
      ['Zapatillas', 'Zapatillas', 'running-shoe', 'womenShoes', 22, 'Lona,Cuero', mixed],
      ['Sandalias', 'Sandalias', 'womans-sandal', 'womenShoes', 15, 'Cuero'],
      ['Chatitas', 'Chatitas', 'flat-shoe', 'womenShoes', 12, 'Cuero,Gamuza'],
      ['Borcegos', 'Borcegos', 'hiking-boot', 'womenShoes', 27, 'Cuero'],
      ['Ojotas', 'Ojotas', 'thong-sandal', 'womenShoes', 5, 'Goma', { id: '2b05' }],
    ],
    { id: '2b03' },
  ],
  [
    'Accesorios',
    [
      ['Carteras', 'Cartera', 'handbag', 'one', 20, 'Cuero,Gamuza'],
      ['Mochilas', 'Mochila', 'backpack', 'one', 18, 'Lona,Cuero'],
      ['Sobres', 'Sobre', 'clutch-bag', 'one', 9, 'Cuero,Gamuza'],
      ['Billeteras', 'Billetera', 'purse', 'one', 7, 'Cuero'],
      ['Bufandas', 'Bufanda', 'scarf', 'one', 5, 'Lana,Seda'],
      ['Sombreros', 'Sombrero', 'womans-hat', 'one', 8, 'Lana'],
      ['Anteojos', 'Anteojos', 'sunglasses', 'one', 11, ''],
      ['Collares', 'Collar', 'prayer-beads', 'one', 4, ''],
      ['Anillos', 'Anillo', 'ring', 'one', 5, ''],
      ['Relojes', 'Reloj', 'watch', 'one', 25, 'Cuero'],
    ],
  ],
  [
    'Belleza',
    [
      ['Maquillaje', 'Labial', 'lipstick', 'one', 4, '', onlyNew],
      ['Cuidado personal', 'Crema', 'lotion-bottle', 'one', 5, '', onlyNew],
    ],
  ],
  [
    'Alta Costura',
    [
      ['Vestidos de fiesta', 'Vestido de fiesta', 'dress', 'womenClothes', 60, 'Seda,Encaje'],
      ['Sacos de diseño', 'Saco', 'coat', 'womenClothes', 48, 'Lana,Seda'],
    ],
  ],
];

/**
 * No row here has a fixed id, so the numbers continue where the women's table stops. That table
 * uses 30 counted ids, up to "c01e"; "Hombre" itself then gets "c01f", its "Ropa" "c020" and
 * "Remeras" "c021". One more women's row without an id would move all of these by one.
 */
export const men: Branch[] = [
  [
    'Ropa',
    [
      ['Remeras', 'Remera', 't-shirt', 'menClothes', 7, 'Algodón'],
      ['Camisas', 'Camisa', 'shirt', 'menClothes', 10, 'Algodón,Lino'],
      ['Sweaters', 'Sweater', 'sweater', 'menClothes', 14, 'Lana,Hilo'],
      ['Camperas', 'Campera', 'jacket', 'menClothes', 26, 'Jean,Cuero'],
      ['Jeans', 'Jean', 'jeans', 'menBottoms', 15, 'Jean'],
      ['Bermudas', 'Bermuda', 'shorts', 'menClothes', 8, 'Algodón,Lino'],
      ['Trajes', 'Traje', 'necktie', 'menBottoms', 45, 'Lana'],
    ],
  ],
  [
    'Calzado',
    [
      ['Zapatillas', 'Zapatillas', 'running-shoe', 'menShoes', 24, 'Lona,Cuero'],
      ['Mocasines', 'Mocasines', 'mans-shoe', 'menShoes', 23, 'Cuero,Gamuza'],
      ['Borcegos', 'Borcegos', 'hiking-boot', 'menShoes', 29, 'Cuero'],
    ],
  ],
  [
    'Accesorios',
    [
      ['Gorras', 'Gorra', 'billed-cap', 'one', 5, 'Algodón'],
      ['Maletines', 'Maletín', 'briefcase', 'one', 19, 'Cuero'],
      ['Relojes', 'Reloj', 'watch', 'one', 28, 'Cuero'],
    ],
  ],
  ['Belleza', [['Cuidado personal', 'Crema', 'lotion-bottle', 'one', 5, '', onlyNew]]],
  ['Uniformes', [['Chalecos', 'Chaleco', 'safety-vest', 'menClothes', 6, '']], { disabled_shop: true }],
];

/**
 * Numbered last: "Kids" gets "c034" and "Bebés" "c035". Some names, such as "Vestidos", also occur
 * in the women's table. A search of `kinds` by name alone finds the women's row first, because
 * that table is grown first.
 */
export const kids: Branch[] = [
  [
    'Bebés',
    [
      ['Remeritas', 'Remerita', 't-shirt', 'babies', 3, 'Algodón'],
      ['Vestiditos', 'Vestidito', 'dress', 'babies', 4, 'Algodón'],
      ['Camperitas', 'Camperita', 'jacket', 'babies', 6, 'Algodón,Lana'],
      ['Medias', 'Medias', 'socks', 'babies', 2, 'Algodón', onlyNew],
    ],
  ],
  [
    'Niños',
    [
      ['Remeras', 'Remera', 't-shirt', 'children', 4, 'Algodón'],
      ['Buzos', 'Buzo', 'sweater', 'children', 7, 'Algodón'],
      ['Pantalones', 'Pantalón', 'jeans', 'children', 7, 'Jean,Algodón'],
      ['Zapatillas', 'Zapatillas', 'running-shoe', 'childrenShoes', 12, 'Lona'],
    ],
  ],
  [
    'Niñas',
    [
      ['Vestidos', 'Vestido', 'dress', 'children', 7, 'Algodón,Lino'],
      ['Polleras', 'Pollera', 'skirt', 'children', 5, 'Algodón,Jean'],
      ['Camperas', 'Campera', 'jacket', 'children', 11, 'Jean,Algodón'],
      ['Ballerinas', 'Ballerinas', 'ballet-shoes', 'childrenShoes', 8, 'Cuero'],
    ],
  ],
];
