import type { getTimeToAnswer } from '~/base/dates';
import { isOfferOpen } from '~/base/offers';
import type { OfferRecord } from '~/base/records/product';
import { ThemeColors } from '~/ui/theme';

interface Stage {
  /** The text below the second amount. */
  caption: string;
  status: string;
  color: string;
  /** Which text `getTimeToAnswer` makes of the time that is left. */
  time: Parameters<typeof getTimeToAnswer>[1];
}

const pending: Stage = {
  caption: 'Tu oferta',
  status: 'Respuesta pendiente',
  color: ThemeColors.zofRed,
  time: 'offer_pending',
};
const accepted: Stage = {
  caption: 'Tu oferta',
  status: 'Aceptaron tu oferta',
  color: ThemeColors.green,
  time: 'offer_accepted',
};
const countered: Stage = {
  caption: 'Contraoferta',
  status: 'Tenés una contraoferta!',
  color: ThemeColors.darkyellow,
  time: 'offer_accepted',
};

/** The state of an offer and its present amount, or undefined if the offer is over. */
export function offerStageOf(offer?: OfferRecord): (Stage & { amount: number }) | undefined {
  if (!offer || !isOfferOpen(offer)) return undefined;
  if (offer.status === 'STATUS_PENDING') return { ...pending, amount: offer.value };
  if (offer.status !== 'STATUS_LIVE') return undefined;
  const { value, value_counter } = offer;
  return value_counter ? { ...countered, amount: value_counter } : { ...accepted, amount: value };
}
