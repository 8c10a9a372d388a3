import type { Action } from '@reduxjs/toolkit';
import type { Id } from '~/base/address';
import type { ProductRecord } from '~/base/records/product';
import { firstComments, moreComments, withOwnComment } from './comments';
import type { SliceCases } from '../core/sliceOf';
import * as own from '../profile/ownProductFamilies';
import * as f from './families';
import type { ProductState, SelectedProduct } from './state';

interface Step<Payload> {
  (fields: { payload: Payload }): Action & { payload: Payload };
  type: string;
}

/** A product that was loaded again, with the data that its page has loaded before. */
function again(product: ProductRecord, held?: SelectedProduct): SelectedProduct {
  if (!held) return product;
  const { user, comments, carousels, shippingCost, postCode, lastUpdated } = held;
  const seller = { ...product.user, stats: user.stats, reviews: user.reviews };
  return { ...product, user: seller, comments, carousels, shippingCost, postCode, lastUpdated };
}

/** The products that were loaded one by one, each with the data that its page has loaded. */
export const selected: SliceCases<ProductState> = {
  cases: (on) => {
    // All these responses have the whole product.
    for (const read of [f.getProductById.done, f.productSeen, f.editProduct.done, f.editProductImages.done]) {
      on.addCase(read, (state, { payload }) => {
        state.selectedProduct[payload.id] = again(payload, state.selectedProduct[payload.id]);
      });
    }

    /** Changes the product with the `productId` of the payload, if it is in the store. */
    const change = <Payload extends { productId: Id }>(
      { type }: Step<Payload>,
      apply: (product: SelectedProduct, payload: Payload) => void,
    ) =>
      on.addCase(type, (state, { payload }: ReturnType<Step<Payload>>) => {
        const product = state.selectedProduct[payload.productId];
        if (product) apply(product, payload);
      });
    change(f.productGone, (product) => {
      product.status = 'STATUS_DELETED';
    });
    change(f.sendOfferToProduct.done, (product, { data }) => {
      product.offers = [...(product.offers ?? []).filter(({ id }) => id !== data.id), data];
    });
    change(f.addToWaitingList.done, (product, { data }) => {
      product.waiting_on_reservation_drop = [...(product.waiting_on_reservation_drop ?? []), data];
    });
    change(f.estimateShippingCost.done, (product, { shippingCost, postCode }) => {
      Object.assign(product, { shippingCost, postCode });
    });

    // These requests of the seller change several fields of her product, so its page has to load it again.
    const markStale = (product: SelectedProduct) => {
      product.lastUpdated = undefined;
    };
    change(own.changePrice.done, markStale);
    change(own.changeStock.done, markStale);
    change(own.acceptOffer.done, markStale);
    change(own.rejectOffer.done, markStale);
    change(own.counterOffer.done, markStale);
    change(own.pauseProduct.done, markStale);
    change(own.resumeProduct.done, markStale);
    change(own.deleteProduct.done, markStale);
    on.addCase(own.changeMassiveProductPrice.done, (state, { successful }) => {
      for (const { id } of successful) {
        const held = state.selectedProduct[id];
        if (held) markStale(held);
      }
    });

    /** Stores what a section of the product's page has loaded. The product then counts as up to date. */
    const section: typeof change = (step, apply) =>
      change(step, (product, payload) => {
        apply(product, payload);
        product.lastUpdated = Date.now();
      });
    section(f.getUserPublicStats.done, ({ user }, { data }) => {
      user.stats = data;
    });
    section(f.getSellerReviews.done, ({ user }, { data }) => {
      user.reviews = data;
    });
    section(f.getProductsByUserId.done, (product, { data }) => {
      product.carousels = { ...product.carousels, user: data };
    });
    section(f.getRelatedProducts.done, (product, { data, productType }) => {
      product.carousels = { ...product.carousels, [productType]: data.items };
    });
    section(f.getProductComments.done, (product, { data, pageSize, firstLoad }) => {
      product.comments = firstLoad ? firstComments(data) : moreComments(product.comments, data, pageSize);
    });
    section(f.addBuyerComment.done, (product, { data }) => {
      product.comments = withOwnComment(product.comments, data);
    });
  },
  flags: {
    loading: [
      f.getProductById,
      f.productGone,
      f.getUserPublicStats,
      f.getSellerReviews,
      f.getProductsByUserId,
      f.getRelatedProducts,
      f.getProductComments,
      f.addBuyerComment,
      f.sendOfferToProduct,
      f.addToWaitingList,
      f.estimateShippingCost,
    ],
  },
};
