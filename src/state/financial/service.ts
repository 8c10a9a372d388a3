import { address, query } from '~/base/address';
import type {
  CardIssuerRecord,
  CardRecord,
  CashMethodRecord,
  InstallmentOption,
} from '~/base/records/checkout';
import { ApiClient } from '../core/client';
import { mine } from '../core/mine';
import { getHeaders, getUser } from '../core/session';

/** Accepted, without a body that matters. */
type Done = unknown;

// The server has two words: "financial" and "financials".
export const financialService = {
  getCards: () => mine.get<CardRecord[]>('/financial/cards'),
  /** By the token that the card page gave. */
  addCard: (token: string) => mine.post<Done>('/financials/cards', { token }),
  deleteCard: (cardId: string) => mine.delete<Done>(`/financial/cards${query({ token: cardId })}`),
  /** `bin` is the beginning of the card's number. */
  getIssuer: (bin: string) =>
    ApiClient.get<{ results: CardIssuerRecord[] }>(`/financial/card/issuer${query({ bin })}`, getHeaders()),
  getInstallments: (bin: string, value: number, order: number) =>
    ApiClient.post<InstallmentOption[]>(
      '/financials/orders/groups/installments',
      { bin, value, order },
      getHeaders(),
    ),
  /** The gateway's ways to pay, the cash networks among them. */
  getPaymentMethods: () => ApiClient.get<CashMethodRecord[]>('/financial/meli/payment/methods', getHeaders()),

  getBanks: () => ApiClient.get<string[] | null>('/financials/banks'),
  /** A reference to the bills of the time between: seconds since 1970, as text. */
  getBills: (dateStart: string, dateEnd: string) =>
    ApiClient.get<unknown>(address`/users/${getUser()}/financial/bills` + query({ dateStart, dateEnd }), {
      ...getHeaders(),
      text: true,
    }),
  /** Has them mailed. `url` is that reference, `monthYear` "MM/YYYY". */
  sendBills: (monthYear: string, url: unknown) => mine.post<Done>('/financials/bills', { monthYear, url }),
};
