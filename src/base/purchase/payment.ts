import type { ConfirmOrderRequest } from '../records/checkout';

/** How the marketing events call a payment type; those without a name of their own are "undefined" there. */
export function paymentTypeToMethodKey(type: string | null | undefined): string {
  switch (type) {
    case 'Bank':
      return 'bank';
    case 'Pasarela':
      return 'mp_account_money';
    case 'Pasarela_MC':
      return 'mp_loan';
    default:
      return 'undefined';
  }
}

/** Whom an advertisement led to a purchase; nothing when the installation has no id of its own. */
export function marketingData(
  adid: string | null,
  { idfa, googleAdId }: { idfa?: string | null; googleAdId?: string | null },
): ConfirmOrderRequest['marketingData'] {
  if (!adid) return undefined;
  if (idfa) return { id_type: 'idfa', id: idfa, adid };
  return googleAdId ? { id_type: 'gps_adid', id: googleAdId, adid } : { adid };
}
