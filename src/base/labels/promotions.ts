import { freeShippingTexts } from '../purchase/freeShipping';
import type { PromotionRecord } from '../records/promotion';
import { labelOf } from './labelOf';

export type PromotionType = PromotionRecord['type'];

export const TWO_FOR_ONE = 'TWO_FOR_ONE';
export const THREE_FOR_TWO = 'THREE_FOR_TWO';
const TWENTY_PERCENT = 'TWENTY_PERCENT';
const THIRTY_PERCENT = 'THIRTY_PERCENT';
const FORTY_PERCENT = 'FORTY_PERCENT';
export const FREE_SHIPPING = 'FREE_SHIPPING';

/** In the order in which the filters offer them. */
export const promoTypeLabels: Record<PromotionType, string> = {
  FORTY_PERCENT: '40% extra',
  THIRTY_PERCENT: '30% extra',
  TWENTY_PERCENT: '20% extra',
  THREE_FOR_TWO: '3x2',
  TWO_FOR_ONE: '2x1',
  FREE_SHIPPING: freeShippingTexts.name,
};

const cartLabels: Record<PromotionType, string> = {
  ...promoTypeLabels,
  FORTY_PERCENT: '40% Off',
  THIRTY_PERCENT: '30% Off',
  TWENTY_PERCENT: '20% Off',
};

/** The name of a promotion in the cart. */
export const promotionTranslate = (promotion: { type: string } | null | undefined): string =>
  labelOf(cartLabels, promotion?.type);

/** A promotion that a seller can start, with its texts for the list and the dialogs. */
export interface PromotionOffer {
  id: number;
  title: string;
  subTitle: string;
  /** Shown while the seller has this promotion. */
  activeText: string;
  key: PromotionType;
}

const offer = (id: number, key: PromotionType, title: string, inSentence = title): PromotionOffer => ({
  id,
  title,
  subTitle: 'en todo tu vestidor',
  activeText: `Tenés activa la promo de\n${inSentence} en todo tu vestidor`,
  key,
});

export const promotionData = [
  offer(2, TWO_FOR_ONE, '2x1'),
  offer(3, THREE_FOR_TWO, '3x2'),
  offer(4, TWENTY_PERCENT, '20% off'),
  offer(5, THIRTY_PERCENT, '30% off'),
  offer(6, FORTY_PERCENT, '40% off'),
  offer(7, FREE_SHIPPING, freeShippingTexts.nameForSellers, freeShippingTexts.name),
];
