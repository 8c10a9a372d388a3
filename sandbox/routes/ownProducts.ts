/*
 * Lets a seller delete, pause, resume, reprice, restock and list again her own products, one by
 * one or several at once. Every route gets its product through `ownProduct` before it changes
 * anything. Changes are made directly on the product in the market, so the checks have to stand
 * before the first assignment. The two calls for several products treat failures differently:
 * prices collect refusals per product, while skus have no such list.
 */
import { member } from '../core/call';
import { id, list, number, optional } from '../core/fields';
import { refuse, Refusal } from '../core/refuse';
import {
  changePrice,
  dropOffers,
  isShowroom,
  mustBeChangeable,
  ownProduct,
  pause,
  wholeNumber,
} from '../data/ownProducts';
import { productRecord } from '../data/productRecords';
import { listAgain, onSaleStatus } from '../data/products';
import { freeSku, theAgreement } from '../programme/skus';

/**
 * Lets any value through the check of the body, so that `wholeNumber` judges it and names the
 * field, "Price" or "Stock", in its own way.
 */
const anything = (value: unknown) => value;

/** A seller's work on her own products. */
export const ownProducts = [
  member('DELETE /products/{id}', {}, ({ me, market, path }) => {
    const product = ownProduct(market, me, path.id);
    // Must come before the offers are dropped. Otherwise a product that can't be changed would
    // lose its offers although the deletion is refused.
    mustBeChangeable(product);
    dropOffers(product);
    product.status = 'STATUS_DELETED';
    return {};
  }),
  member('POST /products/{id}/pauses', {}, ({ me, market, path }) => {
    pause(ownProduct(market, me, path.id));
    return {};
  }),
  member('POST /products/{id}/resumes', {}, ({ me, market, path }) => {
    const product = ownProduct(market, me, path.id);
    if (product.status !== 'STATUS_PAUSED') throw refuse(400, 'Invalid status for product');
    // The status to return to is worked out from the seller at this moment, not remembered from
    // before the pause.
    product.status = onSaleStatus(me);
    return {};
  }),

  member('POST /products/{id}/prices', { body: { value: anything } }, ({ me, market, path, body }) => {
    changePrice(market, ownProduct(market, me, path.id), wholeNumber(body.value, 'Price'));
    return {};
  }),
  member('POST /products/{id}/stocks', { body: { value: anything } }, ({ me, market, path, body }) => {
    const product = ownProduct(market, me, path.id);
    const stock = wholeNumber(body.value, 'Stock');
    mustBeChangeable(product);
    if (!isShowroom(me)) throw refuse(400, 'Only Showrooms can manage stock');
    product.stock = stock;
    return {};
  }),

  member('POST /products/{id}/republishes/{user}', {}, ({ me, market, path }) => {
    const sold = ownProduct(market, me, path.id);
    // A sold product can be listed again once. `republishedAs` is both the link to the new product
    // and the mark that stops a second copy.
    if (sold.status !== 'STATUS_FINISHED' || sold.republishedAs)
      throw refuse(400, 'Invalid status for product');
    sold.republishedAs = listAgain(market, me, sold);
    return productRecord(market, sold.republishedAs);
  }),

  member(
    'POST /products/massives/prices',
    { query: { products: list(id), percentage: number } },
    ({ me, market, query }) => {
      const success: object[] = [];
      const failed: object[] = [];
      // The Set drops repeated ids. Without it, a product named twice would get the percentage
      // twice: 10% on 1000 would give 1210 instead of 1100.
      for (const wanted of new Set(query.products)) {
        // Stands outside the `try`, so an id that isn't hers ends the whole call instead of being
        // listed under `failed`.
        const product = ownProduct(market, me, wanted);
        try {
          // The percentage is signed: -15 on a price of 999 gives 849.15, rounded to 849. The
          // result still passes through `changePrice`, which may refuse it.
          changePrice(market, product, Math.round(product.sellingPrice * (1 + query.percentage / 100)));
          const { id, original_price, selling_price, final_price } = productRecord(market, product);
          success.push({ id, original_price, selling_price, final_price });
        } catch (error) {
          // Only a refusal counts as a failed product. Any other error is a defect and must not be
          // hidden in the answer.
          if (!(error instanceof Refusal)) throw error;
          failed.push({ id: product.id });
        }
      }
      return { success, failed };
    },
  ),
  member(
    'POST /products/massives/skus',
    { query: { products: list(id), partnerRelation: optional(id) } },
    ({ me, market, query }) => {
      // All the products are looked up before the loop changes the first, so one wrong id leaves
      // every product as it was.
      const products = query.products.map((wanted) => ownProduct(market, me, wanted));
      // Without `partnerRelation` this is null, and `relation && freeSku(relation)` is then null
      // too. The same call thus takes products out of an agreement.
      const relation = query.partnerRelation ? theAgreement(market, me, query.partnerRelation) : null;
      for (const product of products)
        Object.assign(product, { relation, sku: relation && freeSku(relation) });
      return products.map((product) => productRecord(market, product));
    },
  ),
];
