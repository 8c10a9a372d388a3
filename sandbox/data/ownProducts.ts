import type { ProductStatus } from '~/base/labels/products';
import { refuse } from '../core/refuse';
import { found, theProduct } from './find';
import type { Market, Product, User } from './model';
import { pesos, tell } from './notifications';
import { onSaleStatus, titleOf } from './products';
import { theAgreement } from '../programme/skus';
import { closetTypeOf } from './records';

// What a seller may do to her own products.

export function ownProduct(market: Market, me: User, id: number): Product {
  const product = theProduct(market, id);
  if (product.seller !== me) throw refuse(403, 'This belongs to another user');
  return product;
}

const settled: ProductStatus[] = ['STATUS_RESERVED', 'STATUS_FINISHED', 'STATUS_DELETED'];

/** Refuses a product that is reserved, sold or deleted. */
export function mustBeChangeable(product: Product) {
  if (settled.includes(product.status)) throw refuse(400, 'Invalid status for product');
}

export function pause(product: Product) {
  if (product.status !== 'STATUS_LIVE') throw refuse(400, 'Invalid status for product');
  product.status = 'STATUS_PAUSED';
}

const offered = () => refuse(400, "Product can't have pending or live offers");

/** Removes pending offers. Refuses if an offer was accepted, because its price has to hold. */
export function dropOffers(product: Product) {
  if (product.offers[0]?.status === 'STATUS_LIVE') throw offered();
  product.offers = [];
}

/** Reads a whole number above zero. The app recognises these error messages by their exact text. */
export function wholeNumber(value: unknown, name: 'Price' | 'Stock'): number {
  const amount = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof amount !== 'number' || !Number.isSafeInteger(amount)) throw refuse(400, `${name} must be int`);
  if (amount <= 0) throw refuse(400, `${name} must be higher than zero`);
  return amount;
}

/** Changes the selling price. If the product was never reduced, its original price changes too. */
export function changePrice(market: Market, product: Product, price: number) {
  mustBeChangeable(product);
  if (product.offers.length) throw offered();
  const originalPrice = product.originalPrice === product.sellingPrice ? price : product.originalPrice;
  mustMakeSense({ ...product, originalPrice, sellingPrice: price });
  const before = product.sellingPrice;
  Object.assign(product, { originalPrice, sellingPrice: price });
  tellOfPrice(market, product, before);
}

/** Notifies users who like the product if it has become cheaper. */
function tellOfPrice(market: Market, product: Product, before: number) {
  const { id, seller, sellingPrice, likedBy } = product;
  for (const fan of sellingPrice < before ? likedBy : []) {
    tell(market, fan, {
      as: 'BUYER',
      title: 'Bajó de precio',
      body: `${titleOf(product)}, de ${pesos(before)} a ${pesos(sellingPrice)}`,
      link: `/producto/id/${id}`,
      by: seller,
      about: product,
    });
  }
}

/** A showroom sells new products, and may have several units of each. */
export const isShowroom = (seller: User) => seller.roles.includes('ROLE_SHOWROOM');

type Checked = Pick<
  Product,
  'seller' | 'kind' | 'size' | 'condition' | 'sellingPrice' | 'originalPrice' | 'stock'
>;

/** Refuses values that don't fit together, such as a size that the category doesn't have. */
export function mustMakeSense({
  seller,
  kind,
  size,
  condition,
  sellingPrice,
  originalPrice,
  stock,
}: Checked) {
  if (!kind.sizes.some(({ id }) => id === size.id)) throw refuse(400, 'This category has no such size');
  const isNewAsAlways = isShowroom(seller) && condition === 'CONDITION_NEW_WITH_TAG';
  if (!isNewAsAlways && !kind.node.allowed_product_condition.includes(condition)) {
    throw refuse(400, 'This category takes no products in this condition');
  }
  if (sellingPrice < 100) throw refuse(400, 'Selling price must be 100 or more');
  if (sellingPrice > originalPrice) throw refuse(400, 'Selling price cant be higher than original price');
  if (stock !== 1 && !isShowroom(seller)) throw refuse(400, 'Only Showrooms can manage stock');
}

/**
 * The fields of a new product or of a change, with the ids of its category, brand and so on. Absent fields
 * don't change.
 */
export interface ListingForm {
  description?: string;
  condition?: Product['condition'];
  originalPrice?: number;
  sellingPrice?: number;
  stock?: number;
  sku?: string | null;
  subSubCategory?: string;
  brand?: number;
  size?: number;
  color?: number | null;
  tags?: number[];
  partnerRelation?: number | null;
}

/** Replaces the ids in a form by the category, brand and so on that they stand for. */
export function readListing(market: Market, me: User, form: ListingForm): Partial<Product> {
  const { subSubCategory, brand, size, color, tags, partnerRelation, ...plain } = form;
  const one = <T extends { id: number }>(list: T[], id: number) =>
    found(list.find((thing) => thing.id === id));
  const read: Partial<Product> = {
    ...plain,
    kind: subSubCategory ? found(market.kinds.find(({ node }) => node.id === subSubCategory)) : undefined,
    brand: brand ? one(market.brands, brand) : undefined,
    size: size ? one(market.sizes, size) : undefined,
    colour: color ? one(market.colours, color) : color === null ? null : undefined,
    tags: tags?.map((id) => one(market.tags, id)),
    relation: partnerRelation ? theAgreement(market, me, partnerRelation) : undefined,
  };
  return Object.fromEntries(Object.entries(read).filter(([, value]) => value !== undefined));
}

const reviewed: { [status in ProductStatus]?: ProductStatus } = {
  STATUS_LIVE: 'STATUS_PENDING_APPROVAL_EDITED',
  STATUS_REJECTED: 'STATUS_PENDING_APPROVAL_CORRECTED',
};

/**
 * The staff have to approve a changed product again. Only premium sellers are trusted, unless the product was
 * rejected.
 */
function askForReview(product: Product) {
  if (closetTypeOf(product.seller) === 'ROLE_PREMIUM' && product.status !== 'STATUS_REJECTED') return;
  product.status = reviewed[product.status] ?? product.status;
}

const reviewedFields = ['kind', 'brand', 'size', 'condition', 'description', 'photos'] as const;

/**
 * Fields that the app sends unchanged don't count as changes. Tags and colour may be added at any time,
 * without a review.
 */
export function editProduct(market: Market, product: Product, changes: Partial<Product>) {
  mustBeChangeable(product);
  const isDetail = Object.keys(changes).every((name) => name === 'tags' || name === 'colour');
  if (!isDetail && product.offers[0]?.status === 'STATUS_LIVE') throw offered();
  const isNew = (name: keyof Product) => name in changes && changes[name] !== product[name];
  const wantsReview = reviewedFields.some(isNew);
  if (wantsReview || isNew('sellingPrice')) dropOffers(product);
  if (wantsReview || product.status === 'STATUS_REJECTED') askForReview(product);
  // If the SKU changes and no agreement is given, the product is no longer sold under one.
  if (isNew('sku')) changes.relation ??= null;
  const before = product.sellingPrice;
  Object.assign(product, changes);
  tellOfPrice(market, product, before);
}

export const waitsForStaff = ({ status }: Product) => status.startsWith('STATUS_PENDING');

/** The staff approve a product or, if there is a `rejection`, reject it for this reason. */
export function judge(market: Market, product: Product, rejection?: string) {
  if (!waitsForStaff(product)) throw refuse(400, 'This product is not waiting for approval');
  product.status = rejection ? 'STATUS_REJECTED' : onSaleStatus(product.seller);
  product.rejection = rejection ?? null;
  tell(market, product.seller, {
    as: 'SELLER',
    title: rejection ? 'Tenés que corregir tu producto' : 'Tu producto ya está a la venta',
    body: titleOf(product),
    link: rejection ? '/mis-ventas/mis-productos' : `/producto/id/${product.id}`,
    about: product,
  });
}
