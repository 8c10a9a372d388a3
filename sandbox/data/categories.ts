/*
 * Grows the category tables into a tree and, in the same pass, into the flat list of kinds. Both
 * hold the same node objects, so a change to a node shows through either. The materials and the
 * garment of a kind later decide which tags suit it.
 */
import type { CategoryNode, SubCategoryNode, SubSubCategoryNode, TagRecord } from '~/base/records/catalogue';
import type { Garment } from '../pictures/garments';
import { type Branch, kids, men, type More, women } from './categoryTable';
import type { Kind, Size } from './model';
import { conditions } from './products';
import { sizesOf } from './sizes';

/** The ids are the same at every start, because the app keeps the categories on the phone. */
export function categories(allSizes: Size[]): { tree: CategoryNode[]; kinds: Kind[] } {
  let last = 0;
  // A fixed id supplies the last four hex digits. Without one the counter does, and only then does
  // it advance: Vestidos has "2b12", so Remeras after it gets "c001" and Blusas "c002". A new row
  // without an id therefore shifts the counted ids of all later rows.
  const node = (name: string, { id, ...more }: More = {}) => ({
    id: `0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e${id ?? (0xc000 + ++last).toString(16)}`,
    name,
    ...more,
  });
  const kinds: Kind[] = [];

  const grow = (name: string, branches: Branch[], more?: More): CategoryNode => {
    const top: CategoryNode = { ...node(name, more), sub_categories: [] };
    for (const [branch, leaves, about] of branches) {
      // The cast is needed because the leaves are only attached below. The node is spread after
      // the two flags so that the table can override them.
      const parent = {
        disabled_shop: false,
        disabled_sell: false,
        ...node(branch, about),
      } as SubCategoryNode;
      parent.sub_sub_categories = leaves.map(
        ([leaf, singular, garment, scale, price, materials, special]) => {
          const made: SubSubCategoryNode = {
            disabled_shop: false,
            disabled_sell: false,
            allowed_product_condition: [...conditions],
            ...node(leaf, special),
            singular,
          };
          kinds.push({
            node: made,
            parent,
            top,
            garment,
            sizes: sizesOf(allSizes, scale),
            materials: materials.split(',').filter(Boolean),
            price,
          });
          return made;
        },
      );
      top.sub_categories.push(parent);
    }
    return top;
  };
  // The order of these three calls settles the counted ids and the order of `kinds`.
  return {
    tree: [grow('Mujer', women, { id: '2b01' }), grow('Hombre', men), grow('Kids', kids)],
    kinds,
  };
}

/** Garments that get no tags for an occasion or a style. */
const withoutStyle: Garment[] = ['lipstick', 'lotion-bottle', 'socks'];

/** The tags that make sense for a category: no leather for a T-shirt. */
export const tagsOf = (all: TagRecord[], { materials, garment }: Pick<Kind, 'materials' | 'garment'>) =>
  all.filter(({ type, name }) =>
    type === 'MATERIAL' ? materials.includes(name) : !withoutStyle.includes(garment),
  );
