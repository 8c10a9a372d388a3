import { query } from '~/base/address';
import type {
  CardIssuerRecord,
  CardRecord,
  CashMethodRecord,
  InstallmentOption,
} from '~/base/records/checkout';
import { ApiClient } from '../core/client';
import { member, own } from '../core/member';

/** Accepted, without a body that matters. */
type Done = unknown;

// The server has two words: "financial" and "financials".
export const financialService = {
  getCards: () => member.get<CardRecord[]>(own`/financial/cards`),
  /** By the token that the card page gave. */
  addCard: (token: string) => member.post<Done>(own`/financials/cards`, { token }),
  deleteCard: (cardId: string) => member.delete<Done>(own`/financial/cards` + query({ token: cardId })),
  /** `bin` is the beginning of the card's number. */
  getIssuer: (bin: string) =>
    member.get<{ results: CardIssuerRecord[] }>(`/financial/card/issuer${query({ bin })}`),
  getInstallments: (bin: string, value: number, order: number) =>
    member.post<InstallmentOption[]>('/financials/orders/groups/installments', { bin, value, order }),
  /** The gateway's ways to pay, the cash networks among them. */
  getPaymentMethods: () => member.get<CashMethodRecord[]>('/financial/meli/payment/methods'),

  getBanks: () => ApiClient.get<string[] | null>('/financials/banks'),
  /** A reference to the bills of the time between: seconds since 1970, as text. */
  getBills: (dateStart: string, dateEnd: string) =>
    member.get<unknown>(own`/financial/bills` + query({ dateStart, dateEnd }), {
      text: true,
    }),
  /** Has them mailed. `url` is that reference, `monthYear` "MM/YYYY". */
  sendBills: (monthYear: string, url: unknown) =>
    member.post<Done>(own`/financials/bills`, { monthYear, url }),
};
