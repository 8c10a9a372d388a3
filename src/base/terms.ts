import { formatPrice } from './money';
import type { CampaignRecord } from './records/home';

/**
 * The numbers of the marketplace that several pages tell. The server goes by its own, and so do its help centre and the
 * contract of the programme (`PartnerContractScreen/clauses.tsx`): they change together.
 */
export const terms = {
  /** Working days in which a seller has to send what she sold. */
  daysToSend: 5,
  /** From the arrival of a parcel. */
  hoursToExchange: 48,
  /** Working days in which the staff look at what a buyer finds fault with. */
  daysToCheckFaults: 5,
  /** Working hours in which they look at the proof of a transfer. */
  hoursToCheckReceipt: 48,
  /** From the end of a sale until its money can leave the account. */
  daysToWithdraw: 7,
  /** A seller has as long to answer an offer, and then the buyer to buy at its price. */
  hoursOfOffer: 48,
  /** What most sellers get of a price. All parts are percentages. */
  sellersPart: 75,
  /** What suppliers of the programme get of it, and how many months an agreement lasts at least. */
  suppliersPart: 50,
  monthsOfAgreement: 3,
  /** What the advertising promises. */
  highestDiscount: 70,
};

/** For what a new member gets the gift of her first purchase: one peso more than the campaign's minimum. */
export const giftTerms = ({ order_min_cost: minimum }: Pick<CampaignRecord, 'order_min_cost'>): string =>
  `en tu primera compra + $${formatPrice(Math.trunc(Number(minimum)) + 1)}`;
