import type { PromotionType } from '~/base/labels/promotions';
import { agreedPrice } from '~/base/offers';
import { freeShippingTexts } from '~/base/purchase/freeShipping';
import { promotionOf } from '~/base/purchase/promotions';
import type { ProductRecord } from '~/base/records/product';
import type { PictureName } from '~/ui/Picture';

interface Promotion {
  icon: PictureName;
  /** A percentage, or the name of the promotion. */
  value: number | string;
}

const promotions: Record<PromotionType, Promotion> = {
  TWENTY_PERCENT: { icon: 'promo_20_off', value: 20 },
  THIRTY_PERCENT: { icon: 'promo_30_off', value: 30 },
  FORTY_PERCENT: { icon: 'promo_40_off', value: 40 },
  TWO_FOR_ONE: { icon: 'promo_2x1', value: '2x1' },
  THREE_FOR_TWO: { icon: 'promo_3x2', value: '3x2' },
  FREE_SHIPPING: { icon: 'promo_envio_gratis', value: freeShippingTexts.nameOnProduct },
};

export const getProductPromotion = (type: string | null | undefined): Partial<Promotion> =>
  Object.hasOwn(promotions, type ?? '') ? promotions[type as PromotionType] : {};

/** The badge on a product's photo, which shows why the product costs less, now or at the time `at`. */
export const badgeOf = (product: ProductRecord, at?: number): PictureName | undefined =>
  getProductPromotion(promotionOf(product.user, at)?.type).icon ||
  (agreedPrice(product, at) === product.selling_price ? undefined : 'offer_icon');
