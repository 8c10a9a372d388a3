import { address } from '~/base/address';
import type { ConfirmOrderRequest, PaymentOptionsRecord } from '~/base/records/checkout';
import type { CampaignRecord, FreeShippingCampaign } from '~/base/records/home';
import type {
  CreateOrderRequest,
  DiscountRequest,
  OrderGroupRecord,
  PromotionsRequest,
} from '~/base/records/order';
import type {
  CouponRecord,
  DiscountCampaign,
  DiscountRecord,
  PromotionEstimate,
} from '~/base/records/promotion';
import type {
  AddressRecord,
  CarrierBranchRecord,
  NewAddress,
  NewStore,
  ShippingEstimateEntry,
} from '~/base/records/shipping';
import type { PickedFile } from '~/platform/file.types';
import { ApiClient, type RequestOptions } from '../core/client';
import { formData } from '../core/form';
import { member, own } from '../core/member';

/** The products of one shipment, and the id of a saved destination to which they could be sent. */
export interface Addressed {
  shippingAddress: number;
  products: number[];
}
/** A body that isn't ready yet. The request is sent with the token of the user who is signed in now. */
type Soon<Body> = Body | Promise<Body>;
/** The app doesn't read the body of these responses. */
type Done = unknown;

export const checkoutService = {
  getShippingMethods: () => member.get<AddressRecord[]>(own`/shippings`),
  getPickup: () => ApiClient.get<CarrierBranchRecord[]>('/shipping/pickup'),
  getMultiEstimates: (addressBySellers: Addressed[]) =>
    ApiClient.post<ShippingEstimateEntry[]>('/shipping/estimates/multis', { addressBySellers }),
  /**
   * Saves a branch where the user collects a parcel. With `isSelling` it is one where she hands a parcel in, and
   * `getShippingMethods` doesn't list it. `isChange` is true for the parcel of an exchange.
   */
  postShippingStore: (store: NewStore, isChange = false, isSelling = false) =>
    member.post<AddressRecord>(own`/shippings/stores`, { ...store, isChange, isSelling }),
  addShippingAddress: (body: NewAddress) => member.post<AddressRecord>(own`/shippings/addresses`, body),
  deleteShippingAddress: (id: number) => member.delete<Done>(own`/shippings/${id}`),

  getDiscount: (body: DiscountRequest, options?: RequestOptions) =>
    member.post<DiscountRecord>(own`/discounts`, body, options),
  getCampaigns: (productIds: number[], options?: RequestOptions) =>
    member.post<DiscountCampaign[]>(
      own`/discounts/campaigns`,
      formData(productIds.map((id) => ['products[]', id])),
      options,
    ),
  getCoupons: () => member.get<CouponRecord[]>(own`/coupons`),
  calculatePromotionDiscount: (body: PromotionsRequest) =>
    member.post<PromotionEstimate>(own`/promotions`, body),

  createOrder: (body: Soon<CreateOrderRequest>) => member.post<OrderGroupRecord>('/orders/creates', body),
  getPaymentMethods: (groupId: number) =>
    member.get<PaymentOptionsRecord>(own`/orders/${groupId}/group/financial/options`),
  /**
   * `signIn` is the token that the buyer had when she paid. While the app finds out what became of a payment, no other
   * dialog may say that it has failed.
   */
  confirmOrder: (groupId: number, body: Soon<ConfirmOrderRequest>, signIn?: string) =>
    member.post<OrderGroupRecord>(address`/orders/${groupId}/groups/confirms`, body, { quiet: true, signIn }),
  uploadReceipt: (groupId: number, part: 'image' | 'pdf', file: PickedFile, taxId: string) =>
    member.post<Done>(
      address`/orders/${groupId}/groups/receipts`,
      formData([
        [part, file],
        ['identifier', taxId],
      ]),
    ),
  /** The buyer hasn't asked for it, so she isn't told if it fails. */
  deleteOrder: (groupId: number) => member.delete<Done>(address`/orders/${groupId}/groups`, { quiet: true }),

  getWelcomeBuyerCampaign: () => ApiClient.get<CampaignRecord>('/campaign/welcome'),
  getWelcomeSellerCampaign: () => ApiClient.get<CampaignRecord>('/campaign/welcome/seller'),
  getFreeShippingCampaigns: () => member.get<FreeShippingCampaign[]>('/campaign/freeshipping'),
};
