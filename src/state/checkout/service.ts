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
import { ApiClient } from '../core/client';
import { formData } from '../core/form';
import { mine } from '../core/mine';
import { getHeaders, getMultipartHeaders, getUser } from '../core/session';

/** Products of one shipment, and a saved destination they might go to. */
export interface Addressed {
  shippingAddress: number;
  products: number[];
}
/** Accepted, without a body that matters. */
type Done = unknown;

export const checkoutService = {
  getShippingMethods: () => mine.get<AddressRecord[]>('/shippings'),
  getPickup: () => ApiClient.get<CarrierBranchRecord[]>('/shipping/pickup'),
  getMultiEstimates: (addressBySellers: Addressed[]) =>
    ApiClient.post<ShippingEstimateEntry[]>('/shipping/estimates/multis', { addressBySellers }),
  /** A seller's own branch isn't listed among her destinations. */
  postShippingStore: (store: NewStore, isChange = false, isSelling = false) =>
    mine.post<AddressRecord>('/shippings/stores', { ...store, isChange, isSelling }),
  addShippingAddress: (body: NewAddress) => mine.post<AddressRecord>('/shippings/addresses', body),
  deleteShippingAddress: (id: number) => mine.delete<Done>(address`/shippings/${id}`),

  getDiscount: (body: DiscountRequest) => mine.post<DiscountRecord>('/discounts', body),
  getCampaigns: async (productIds: number[]) =>
    ApiClient.post<DiscountCampaign[]>(
      address`/users/${getUser()}/discounts/campaigns`,
      await formData(productIds.map((id) => ['products[]', id])),
      getMultipartHeaders(),
    ),
  getCoupons: () => mine.get<CouponRecord[]>('/coupons'),
  calculatePromotionDiscount: (body: PromotionsRequest) => mine.post<PromotionEstimate>('/promotions', body),

  createOrder: (body: CreateOrderRequest) =>
    ApiClient.post<OrderGroupRecord>('/orders/creates', body, getHeaders()),
  getPaymentMethods: (groupId: number) =>
    mine.get<PaymentOptionsRecord>(address`/orders/${groupId}/group/financial/options`),
  confirmOrder: (groupId: number, body: ConfirmOrderRequest) =>
    ApiClient.post<OrderGroupRecord>(address`/orders/${groupId}/groups/confirms`, body, getHeaders()),
  uploadReceipt: async (groupId: number, part: 'image' | 'pdf', file: PickedFile, taxId: string) =>
    ApiClient.post<Done>(
      address`/orders/${groupId}/groups/receipts`,
      await formData([
        [part, file],
        ['identifier', taxId],
      ]),
      getMultipartHeaders(),
    ),
  deleteOrder: (groupId: number) => ApiClient.delete<Done>(address`/orders/${groupId}/groups`, getHeaders()),

  getWelcomeBuyerCampaign: () => ApiClient.get<CampaignRecord>('/campaign/welcome'),
  getWelcomeSellerCampaign: () => ApiClient.get<CampaignRecord>('/campaign/welcome/seller'),
  getFreeShippingCampaigns: () =>
    ApiClient.get<FreeShippingCampaign[]>('/campaign/freeshipping', getHeaders()),
};
