/*
 * Filters, sorts and counts the products on sale. `productFilters` describes the accepted search
 * values, and `traitsIn` gives a product's values under the same names, so that one table serves
 * both the filters and the facets. `findProducts` returns the whole sorted list, and
 * `productFacets` counts whatever list it is given.
 */
import type { ProductSearch } from '~/base/records/product';
import { flag, id, list, number, oneOf, optional, text, type Values } from '../core/fields';
import type { Market, Product, User } from './model';
import { byNewest, finalPrice, isOnSale, titleOf } from './products';
import { closetTypeOf, runningPromotion, subTypesOf } from './records';
import { countFacets, fits, says, type Traits } from './search';

const many = optional(list(text));

/**
 * Each filter made with `many` needs a trait of the same name in `traitsIn`. The others are
 * handled one by one in `findProducts`.
 */
export const productFilters = {
  category: many,
  sub_category: many,
  sub_sub_category: many,
  brand: many,
  size: many,
  tags: many,
  color: many,
  user: many,
  condition: many,
  role: many,
  promo: many,
  subTypes: many,
  shipping: many,
  query: optional(text),
  minPrice: optional(number),
  maxPrice: optional(number),
  /** Only closets that the user with this id follows; 0 switches the filter off. */
  followings: optional(id),
  added_favorites: optional(list(id)),
  sort: optional(oneOf('relevance', 'new', 'likes', 'price_asc', 'price_desc', 'added_favorites_desc')),
  getFacets: optional(flag),
};
export type Wanted = Partial<Values<typeof productFilters>>;

/**
 * Traits are strings because the filters are parsed as text. Null and undefined give no value at
 * all, but 0 gives "0".
 */
const one = (value: string | number | null | undefined) => (value == null ? [] : [String(value)]);

/** A seller's ways of shipping, by the names that the filters use. */
export function shippingOf(market: Market, { carriers }: User): string[] {
  const names = market.carriers
    .filter(({ id }) => carriers.includes(id))
    .map(({ name }) => name.toUpperCase());
  // Any carrier besides OFFICE also means delivery to an address: OFFICE and Oca give ADDRESS,
  // OFFICE and OCA, while OFFICE alone stays as it is.
  return names.some((name) => name !== 'OFFICE') ? ['ADDRESS', ...names] : names;
}

const traitsIn = (market: Market) =>
  ({
    category: ({ kind }) => one(kind.top.id),
    sub_category: ({ kind }) => one(kind.parent.id),
    sub_sub_category: ({ kind }) => one(kind.node.id),
    brand: ({ brand }) => one(brand.id),
    size: ({ size }) => one(size.id),
    tags: ({ tags }) => tags.map(({ id }) => String(id)),
    color: ({ colour }) => one(colour?.id),
    user: ({ seller }) => one(seller.id),
    condition: ({ condition }) => one(condition),
    role: ({ seller }) => one(closetTypeOf(seller)),
    promo: ({ seller }) => one(runningPromotion(seller)?.type),
    subTypes: ({ seller }) => subTypesOf(seller),
    shipping: ({ seller }) => shippingOf(market, seller),
  }) satisfies Traits<Product, string>;

/**
 * A missing colour adds only a space, since `join` writes undefined as an empty string.
 */
const wordsOf = (product: Product) =>
  [
    titleOf(product),
    product.kind.node.name,
    product.kind.parent.name,
    product.kind.top.name,
    product.brand.name,
    product.colour?.name,
    ...product.tags.map(({ name }) => name),
  ].join(' ');

/**
 * Sorts the newest product of each closet first, then the second newest of each, and so on, so that no closet
 * fills the first page.
 */
function mixClosets(products: Product[]): Product[] {
  // The input must be newest first, because a product's rank is the number of products of its
  // closet before it. A1, A2, B1, A3, B2 get 0, 1, 0, 2, 1 and end up as A1, B1, A2, B2, A3.
  const seen = new Map<User, number>();
  const rank = new Map<Product, number>();
  for (const product of products) {
    const before = seen.get(product.seller) ?? 0;
    seen.set(product.seller, before + 1);
    rank.set(product, before);
  }
  return products.sort((a, b) => rank.get(a)! - rank.get(b)!);
}

/** Returns all matching products, sorted. Equal ones stay newest first, so that no page repeats a product. */
export function findProducts(market: Market, wanted: Wanted): Product[] {
  const { query, minPrice = 0, maxPrice = Infinity, followings, added_favorites: lovers } = wanted;
  // An unknown id leaves `follower` undefined, and then nothing matches; only a missing id or 0
  // skips the filter.
  const follower = followings ? market.users.get(followings) : undefined;
  // A product fits if at least one of these users likes it. Unknown users match nothing.
  const favourites = lovers?.map((lover) => market.users.get(lover)?.favourites);
  const fitsFilters = fits(traitsIn(market), wanted);
  const saysQuery = query && says(query);

  // The price limits are inclusive and apply to the final price, so a live offer can move a
  // product into or out of the range.
  const found = [...market.products.values()].filter((product) => {
    const price = finalPrice(product);
    return (
      isOnSale(product) &&
      price >= minPrice &&
      price <= maxPrice &&
      fitsFilters(product) &&
      (!followings || follower?.following.has(product.seller)) &&
      (!favourites || favourites.some((liked) => liked?.has(product))) &&
      (!saysQuery || saysQuery(wordsOf(product)))
    );
  });
  // This must come before the other sorts: they are stable, so ties keep this order, and
  // `mixClosets` relies on it for its ranks.
  found.sort(byNewest);

  // Only the first user's dates count for sorting. Products that this user doesn't like get 0 and
  // come last.
  const liked = (product: Product) => favourites?.[0]?.get(product)?.getTime() ?? 0;
  switch (wanted.sort) {
    case 'new':
      return found;
    case 'likes':
      return found.sort((a, b) => b.likedBy.size - a.likedBy.size);
    case 'price_asc':
      return found.sort((a, b) => finalPrice(a) - finalPrice(b));
    case 'price_desc':
      return found.sort((a, b) => finalPrice(b) - finalPrice(a));
    case 'added_favorites_desc':
      return found.sort((a, b) => liked(b) - liked(a));
    // Covers "relevance" as well as a search without `sort`.
    default:
      return mixClosets(found);
  }
}

export function productFacets(market: Market, found: Product[]): NonNullable<ProductSearch['facets']> {
  // These are final prices, as in the filter. An empty list needs the 0 below, since `Math.min()`
  // without arguments is Infinity and `Math.max()` is -Infinity.
  const prices = found.map(finalPrice);
  return {
    ...countFacets(found, traitsIn(market), [
      'brand',
      'size',
      'condition',
      'role',
      'subTypes',
      'promo',
      'shipping',
      'tags',
      'color',
    ]),
    price: { min: found.length ? Math.min(...prices) : 0, max: found.length ? Math.max(...prices) : 0 },
  };
}
