/*
 * Builds the bodies of three requests: for the promotions that apply, for a discount and for the
 * order itself. All of them turn shipments into the same entries through `orderOf`. The first two
 * list the shipments that the buyer has chosen so far, whereas the order starts from the sellers'
 * groups and looks up the choice for each shipment.
 */
import type {
  CreateOrderRequest,
  DiscountRequest,
  ProductsOfOrder,
  PromotionsRequest,
} from '../records/order';
import type { AppliedPromotion, PromotionEstimate } from '../records/promotion';
import { getProductsPromotions } from './promotions';
import { travelsTogether, type Purchase } from './sellers';
import type { SellerShippingChoice } from './shipping';

/** A purchase whose shipments are chosen. */
interface Prepared extends Purchase {
  shippingList: SellerShippingChoice[];
  /**
   * May be null; a discount request then sends 0.
   */
  totalShippingEstimate: number | null;
  promotionEstimate: PromotionEstimate;
  discounts: { id?: number };
}

/** The promotions that take something off. */
export function promosAvailable(estimate: PromotionEstimate | null | undefined): AppliedPromotion[] {
  // Either amount is enough. A missing or unreadable one becomes NaN, which counts as nothing,
  // just like 0.
  if (!estimate || !(Number(estimate.value) || Number(estimate.valueShipping))) return [];
  // The estimate mixes amounts and promotion records under its keys, so records are recognised by
  // their shape. `typeof null` is also 'object', hence the optional access.
  return Object.values(estimate).filter(
    (member): member is AppliedPromotion => typeof member === 'object' && Boolean(member?.promotion),
  );
}

const idsOf = (records: readonly { id: number }[]) => records.map(({ id }) => id);

/** Empty if the shipment has no price, because no carrier delivers there. */
function orderOf(products: number[], choice?: SellerShippingChoice): ProductsOfOrder[] {
  // No choice and a choice without a price differ: the first gives 0 and keeps the products in the
  // request, the second gives null or undefined and drops them.
  const shippingEstimate = choice ? choice.estimateInfo.estimate.value : 0;
  // The loose comparison catches null and undefined but lets through 0, the price of free
  // shipping.
  if (shippingEstimate == null) return [];
  return [
    { products: products.map(String), shippingAddress: choice?.estimateInfo.addressId, shippingEstimate },
  ];
}
const chosenOrders = (choices: SellerShippingChoice[]) =>
  choices.flatMap((choice) => orderOf(idsOf(choice.estimateInfo.products), choice));

export const promotionsRequest = ({
  completeProducts,
  shippingList,
}: Pick<Prepared, 'completeProducts' | 'shippingList'>): PromotionsRequest => ({
  promotion: idsOf(getProductsPromotions(completeProducts)),
  productsByOrder: chosenOrders(shippingList),
});

/** For a campaign or for a coupon's code. */
export const discountRequest = (
  wanted: { discount: number } | { code: string },
  { totalShippingEstimate, shippingList, promotionEstimate }: Omit<Prepared, keyof Purchase | 'discounts'>,
): DiscountRequest => ({
  discount: '',
  code: '',
  ...wanted,
  shipping: totalShippingEstimate ?? 0,
  productsByOrder: chosenOrders(shippingList),
  previousPromotions: idsOf(promosAvailable(promotionEstimate)),
});

/**
 * Plain sellers get an entry of their own, in the order of `productsBySellers`. VIPs and
 * celebrities are merged into one entry at the end, which is left out if there are none.
 */
export function createOrderRequest(
  buyer: number,
  { productsBySellers, shippingList, promotionEstimate, discounts }: Omit<Prepared, 'completeProducts'>,
): CreateOrderRequest {
  // Takes the first match. The shared shipment is found by the seller's type, not id, because its
  // choice may name any of the sellers in it.
  const choiceOf = (isTheirs: (seller: SellerShippingChoice['estimateInfo']['seller']) => boolean) =>
    shippingList.find(({ estimateInfo }) => isTheirs(estimateInfo.seller));
  const plain = productsBySellers.filter((group) => !travelsTogether(group));
  const together = productsBySellers.filter(travelsTogether).flatMap(({ products }) => products);
  return {
    buyer,
    discount: discounts.id ?? '',
    promotions: idsOf(promosAvailable(promotionEstimate)),
    productsByOrder: [
      ...plain.flatMap(({ sellerId, products }) =>
        orderOf(
          products,
          choiceOf(({ id }) => id === sellerId),
        ),
      ),
      ...(together.length ? orderOf(together, choiceOf(travelsTogether)) : []),
    ],
  };
}
