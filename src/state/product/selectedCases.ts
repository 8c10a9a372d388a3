import type { Action } from '@reduxjs/toolkit';
import type { Id } from '~/base/address';
import { firstComments, moreComments, withOwnComment } from './comments';
import type { SliceCases } from '../core/sliceOf';
import * as own from '../profile/ownProductFamilies';
import * as f from './families';
import type { ProductState, SelectedProduct } from './state';

interface Step<Payload> {
  (fields: { payload: Payload }): Action & { payload: Payload };
  type: string;
}

/** The products whose pages were opened, each with the data that its page has loaded. */
export const selected: SliceCases<ProductState> = {
  cases: (on) => {
    on.addCase(f.getProductById.done, (state, { payload }) => {
      state.selectedProduct[payload.id] = payload;
    });

    // These responses have the whole product, but not the stats and reviews that the page has loaded into `user`.
    for (const seen of [f.productSeen, f.editProduct.done, f.editProductImages.done]) {
      on.addCase(seen, (state, { payload }) => {
        const held = state.selectedProduct[payload.id];
        if (held) Object.assign(held, payload, { user: held.user });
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
    section(f.getUserReceivedReviews.done, ({ user }, { data }) => {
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
      f.getUserPublicStats,
      f.getUserReceivedReviews,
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
