/*
 * Lets a seller publish a product, edit it and replace its photos. Form fields pass through
 * `readListing`, which turns them into the product's own fields, and `mustMakeSense` then judges
 * the listing as a whole. Only after that is the product added or edited. Edits start from
 * `ownProduct`, which looks the product up for the caller.
 */
import { member } from '../core/call';
import { file, filled, id, integer, list, nullable, oneOf, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { editProduct, mustMakeSense, ownProduct, readListing } from '../data/ownProducts';
import { keepUpload } from '../data/photos';
import { productRecord } from '../data/productRecords';
import { addProduct, conditions, onSaleStatus } from '../data/products';
import { closetTypeOf } from '../data/records';

const condition = oneOf(...conditions);
const price = integer(1, 99_999_999);

export const publishing = [
  member(
    'POST /products',
    {
      body: {
        mainImage: file,
        secondaryImage: optional(list(file)),
        description: filled,
        condition,
        originalPrice: price,
        sellingPrice: price,
        stock: integer(1, 10_000),
        sku: optional(text),
        subSubCategory: filled,
        brand: id,
        size: id,
        tags: optional(list(id)),
        color: optional(id),
        partnerRelation: optional(id),
      },
    },
    ({ me, market, body: { mainImage, secondaryImage = [], ...form } }) => {
      // `more` keeps whatever else readListing returned, to be passed on to the new product.
      const { kind, brand, size, ...more } = readListing(market, me, form);
      // readListing also serves edits, where these three may be left out, so a new product has to
      // be tested for them here.
      if (!kind || !brand || !size) throw refuse(400, 'Category, brand and size are needed');
      // A category is closed to sellers if either it or its parent is disabled.
      if (kind.node.disabled_sell || kind.parent.disabled_sell)
        throw refuse(400, 'Nothing can be published in this category');
      const { description, condition, originalPrice, sellingPrice, stock } = form;
      const listing = { kind, brand, size, description, condition, originalPrice, sellingPrice, stock };
      mustMakeSense({ seller: me, ...listing });
      // Uploads are kept only now, so a form refused above leaves no photo behind. The main image
      // comes first and at most five others follow: of seven secondary images the last two are
      // dropped. A premium closet gets the status from onSaleStatus, while other closets wait for
      // approval.
      const product = addProduct(market, me, {
        status: closetTypeOf(me) === 'ROLE_PREMIUM' ? onSaleStatus(me) : 'STATUS_PENDING_APPROVAL',
        photos: [mainImage, ...secondaryImage.slice(0, 5)].map((photo) => keepUpload(market, photo)),
        ...more,
        ...listing,
      });
      return productRecord(market, product);
    },
  ),

  member(
    'PATCH /products/{id}',
    {
      body: {
        description: optional(filled),
        condition: optional(condition),
        originalPrice: optional(price),
        sellingPrice: optional(price),
        subSubCategory: optional(filled),
        brand: optional(id),
        size: optional(id),
        color: nullable(id),
        tags: optional(list(id)),
        sku: nullable(text),
        partnerRelation: nullable(id),
      },
    },
    ({ me, market, path, body }) => {
      // Comes first, so the rest works on a product that was found for this member.
      const product = ownProduct(market, me, path.id);
      const changes = readListing(market, me, body);
      // An edit may hold a single field, so the check gets the stored product with the changes
      // laid over it. It runs before editProduct, and a refused edit changes nothing.
      mustMakeSense({ ...product, ...changes });
      editProduct(market, product, changes);
      return productRecord(market, product);
    },
  ),

  member(
    'POST /products/{id}/images',
    {
      body: {
        mainImage: file,
        secondaryImage1: optional(file),
        secondaryImage2: optional(file),
        secondaryImage3: optional(file),
        secondaryImage4: optional(file),
        secondaryImage5: optional(file),
      },
    },
    ({ me, market, path, body }) => {
      const product = ownProduct(market, me, path.id);
      // Optional images that weren't sent yield an empty array, which flatMap removes, so the list
      // has no gaps. It holds the photos of this request alone; the product's earlier ones aren't
      // merged in.
      const photos = Object.values(body).flatMap((photo) => (photo ? keepUpload(market, photo) : []));
      editProduct(market, product, { photos });
      return productRecord(market, product);
    },
  ),
];
