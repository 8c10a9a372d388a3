import type { getTimeToAnswer } from '~/base/dates';
import { isOfferOpen } from '~/base/offers';
import type { OfferRecord } from '~/base/records/product';
import { ThemeColors } from '~/ui/theme';

interface Stage {
  /** What the second amount is. */
  caption: string;
  status: string;
  color: string;
  /** How the time that is left is told. */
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

/** How far an offer has come, and the amount that counts; nothing for an offer that is over. */
export function offerStageOf(offer?: OfferRecord): (Stage & { amount: number }) | undefined {
  if (!offer || !isOfferOpen(offer)) return undefined;
  if (offer.status === 'STATUS_PENDING') return { ...pending, amount: offer.value };
  if (offer.status !== 'STATUS_LIVE') return undefined;
  const { value, value_counter } = offer;
  return value_counter ? { ...countered, amount: value_counter } : { ...accepted, amount: value };
}
