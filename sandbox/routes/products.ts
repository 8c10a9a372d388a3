/*
 * Serves products to visitors and members: the search, single products, a seller's closet, and the
 * questions and waiting lists of a product. Lists are filtered and sorted first, then cut by
 * `pageOf`, and only the products of that page are turned into records. Handlers change the
 * market's own objects in place, as with views and waiting members, so later requests see the
 * result.
 */
import { anyone, member, open } from '../core/call';
import { filled, flag, list, optional, text } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { refuse } from '../core/refuse';
import { tagsOf } from '../data/categories';
import { ask, reply } from '../data/comments';
import { mustBeWelcome, theProduct, theUser } from '../data/find';
import type { Market, Product } from '../data/model';
import { commentRecord, productRecord, threadRecord } from '../data/productRecords';
import { findProducts, productFacets, productFilters } from '../data/productSearch';
import { byNewest, countByStatus, isOnSale, titleOf } from '../data/products';
import { says } from '../data/search';

const records = (market: Market, products: Product[]) => products.map((one) => productRecord(market, one));

/** Whether a product on sale lacks its colour or its tags. Some categories have no tags at all. */
const lacksDetails = ({ tags }: Market, product: Product) =>
  isOnSale(product) && (!product.colour || (!product.tags.length && tagsOf(tags, product.kind).length > 0));

export const products = [
  anyone('GET /products', { query: { ...paging, ...productFilters } }, ({ market, query }) => {
    // The total and the facets come from the whole result, not from the page. Facets are sent
    // unless the client passes getFacets as false; leaving it out includes them.
    const found = findProducts(market, query);
    return {
      items: records(market, pageOf(found, query)),
      total: found.length,
      ...(query.getFacets !== false && { facets: productFacets(market, found) }),
    };
  }),

  open('GET /products/{id}', {}, ({ market, path }) => {
    const product = theProduct(market, path.id);
    // Counted before the record is made. Each request for a product adds one, the seller's own
    // included.
    product.views += 1;
    return productRecord(market, product);
  }),

  anyone(
    'GET /products/{userId}/user',
    { query: { ...paging, status: optional(list(text)), query: optional(text) } },
    ({ me, market, path, query }) => {
      const { products } = theUser(market, path.userId);
      // An empty list of statuses counts as no filter; otherwise includes would reject every
      // product.
      const statuses = query.status?.length ? query.status : undefined;
      const fits = says(query.query ?? '');
      // The owner sees everything but deleted products, narrowed by status and by a search in
      // title and SKU. For others both filters are ignored and they get what is on sale.
      const visible = products.filter((product) =>
        me?.id === path.userId
          ? product.status !== 'STATUS_DELETED' &&
            (statuses?.includes(product.status) ?? true) &&
            fits(`${titleOf(product)} ${product.sku}`)
          : isOnSale(product),
      );
      // `visible` is a new array made by filter, so sorting it in place leaves the seller's own
      // list as it was.
      return records(market, pageOf(visible.sort(byNewest), query));
    },
  ),
  anyone('GET /products/{userId}/user/totals', {}, ({ market, path }) =>
    countByStatus(theUser(market, path.userId)),
  ),
  anyone(
    'GET /products/{userId}/user/pending/edition',
    { query: { ...paging, getProducts: optional(flag) } },
    ({ market, path, query }) => {
      const found = theUser(market, path.userId)
        .products.filter((product) => lacksDetails(market, product))
        .sort(byNewest);
      const items = pageOf(found, query).map((product) => {
        const record = productRecord(market, product);
        // Copies the nested category instead of writing to the record, and gives it the tags that
        // this kind of product can have, not those the product has.
        return {
          ...record,
          sub_sub_category: { ...record.sub_sub_category, tags: tagsOf(market.tags, product.kind) },
        };
      });
      // Without getProducts the client gets just the count, which covers all pages.
      return { total: found.length, ...(query.getProducts && { items }) };
    },
  ),

  open('GET /products/{id}/comments', { query: paging }, ({ market, path, query }) =>
    pageOf(theProduct(market, path.id).threads, query).map(threadRecord),
  ),
  member('POST /products/{id}/comments', { body: { comment: filled } }, ({ me, market, path, body }) => {
    const product = theProduct(market, path.id);
    // Compares objects, so `me` and the seller must come from the same market data.
    if (product.seller === me) throw refuse(400, 'Answer a question instead');
    mustBeWelcome(me, product.seller);
    // A member has one thread per product. Her first question opens it and returns a thread
    // record; a later one is added there as a reply and returns a comment record.
    const thread = product.threads.find((one) => one.author === me);
    const said = { text: body.comment };
    return thread
      ? commentRecord(reply(market, me, thread, said))
      : threadRecord(ask(market, me, product, said));
  }),

  member('POST /products/{id}/waitings', {}, ({ me, market, path }) => {
    const product = theProduct(market, path.id);
    // Checked before the member is added, so a product that isn't reserved gains no one in its
    // waiting set.
    if (product.status !== 'STATUS_RESERVED') throw refuse(400, 'Only for reserved products');
    product.waiting.add(me);
  }),

  // This is only kept in the log of requests.
  member(
    'POST /analytics/products/{id}',
    { body: { event: text, marketingData: (value: unknown) => value } },
    () => undefined,
  ),
];
