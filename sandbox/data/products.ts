import type { ProductCondition, ProductStatus } from '~/base/labels/products';
import type { Market, Product, User } from './model';
import { OTHER_BRAND } from './reference';

export const conditions = [
  'CONDITION_NEW_WITH_TAG',
  'CONDITION_NEW_WITHOUT_TAG',
  'CONDITION_LIKE_NEW',
  'CONDITION_USED',
] as const satisfies ProductCondition[];

type Given = Pick<
  Product,
  'kind' | 'brand' | 'size' | 'description' | 'condition' | 'originalPrice' | 'sellingPrice' | 'photos'
>;

export function addProduct(market: Market, seller: User, given: Given & Partial<Product>): Product {
  const product: Product = {
    id: market.newId(),
    seller,
    colour: null,
    tags: [],
    status: 'STATUS_LIVE',
    stock: 1,
    held: 0,
    sku: null,
    relation: null,
    published: new Date(),
    views: 0,
    likedBy: new Set(),
    waiting: new Set(),
    offers: [],
    threads: [],
    rejection: null,
    republishedAs: null,
    ...given,
  };
  market.products.set(product.id, product);
  seller.products.push(product);
  return product;
}

/** Lists a sold product again, in the closet of the user who has it now. */
export function listAgain(market: Market, seller: User, sold: Product): Product {
  const { kind, brand, size, colour, tags, description, condition, originalPrice, sellingPrice, photos } =
    sold;
  const same = { kind, brand, size, colour, tags, description, condition, originalPrice, sellingPrice };
  return addProduct(market, seller, { ...same, photos, status: onSaleStatus(seller) });
}

export const titleOf = ({ kind, brand }: Pick<Product, 'kind' | 'brand'>) =>
  brand.name === OTHER_BRAND ? kind.node.singular : `${kind.node.singular} ${brand.name}`;

export function finalPrice({ offers, sellingPrice }: Product): number {
  const live = offers.find((offer) => offer.status === 'STATUS_LIVE');
  return live ? (live.counter ?? live.value) : sellingPrice;
}

/** Whether anybody may buy the product: it is live, and its closet is neither blocked nor disabled. */
export const isOnSale = ({ status, seller }: Product) =>
  status === 'STATUS_LIVE' && !seller.blocked && !seller.roles.includes('ROLE_DISABLED');

/** The status that a product gets when it is put on sale. In a closet on vacation it isn't live yet. */
export const onSaleStatus = ({ roles }: User): ProductStatus =>
  roles.includes('ROLE_VACATION') ? 'STATUS_VACATION' : 'STATUS_LIVE';

/** Whether other users see the product in its closet. They still do when it is reserved or sold. */
export const isShown = ({ status }: Product) =>
  status === 'STATUS_LIVE' || status === 'STATUS_RESERVED' || status === 'STATUS_FINISHED';

/** Whether the seller has to answer an offer. */
export const waitsForAnswer = (product: Product) =>
  isOnSale(product) && product.offers[0]?.status === 'STATUS_PENDING';

export const byNewest = (a: Product, b: Product) =>
  b.published.getTime() - a.published.getTime() || b.id - a.id;

/** Counts a closet's products by status. Those with an unanswered offer count again as STATUS_OFFER. */
export function countByStatus({ products }: User) {
  const totals = new Map<string, number>();
  const count = (status: string) => totals.set(status, (totals.get(status) ?? 0) + 1);
  for (const product of products) {
    count(product.status);
    if (waitsForAnswer(product)) count('STATUS_OFFER');
  }
  return [...totals].map(([status, total]) => ({ status, total }));
}
