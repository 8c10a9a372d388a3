import { formatPrice } from './money';
import type { CampaignRecord } from './records/home';

/**
 * Numbers of the marketplace that several pages mention. The server, the help centre and the programme's
 * contract (`PartnerContractScreen/clauses.tsx`) have their own copies, so change them together.
 */
export const terms = {
  /** Minutes after which the server cancels a purchase that the buyer has begun to pay. */
  minutesToPay: 60,
  /** Working days in which a seller has to send what she sold. */
  daysToSend: 5,
  /** Hours after the delivery in which a buyer can ask for an exchange. */
  hoursToExchange: 48,
  /** Working days in which the staff check a product that the buyer calls faulty. */
  daysToCheckFaults: 5,
  /** Working hours in which the staff check the receipt of a transfer. */
  hoursToCheckReceipt: 48,
  /** Working hours in which the staff check a new product. */
  hoursToApprove: 48,
  /** Days from the end of a sale until its money can be withdrawn. */
  daysToWithdraw: 7,
  /** The lowest amount that can be withdrawn, in pesos. */
  leastWithdrawal: 300,
  /** Hours in which the seller can answer an offer. After that the buyer has as many to buy at its price. */
  hoursOfOffer: 48,
  /** The percentage of a price that most sellers get. */
  sellersPart: 75,
  /** The percentage that suppliers of the programme get, also in words. Their resellers get the rest of `sellersPart`. */
  suppliersPart: 50,
  suppliersPartInWords: 'la mitad',
  /** The months that an agreement lasts at least. */
  monthsOfAgreement: 3,
  /** The highest discount that the advertising promises, in percent. */
  highestDiscount: 70,
};

/**
 * The condition for a new member's gift: her first purchase has to cost one peso more than the campaign's
 * minimum.
 */
export const giftTerms = ({ order_min_cost: minimum }: Pick<CampaignRecord, 'order_min_cost'>): string =>
  `en tu primera compra + $${formatPrice(Math.trunc(Number(minimum)) + 1)}`;
