import { query } from '~/base/address';
import type {
  CardIssuerRecord,
  CardRecord,
  CashMethodRecord,
  InstallmentOption,
} from '~/base/records/checkout';
import { ApiClient } from '../core/client';
import { member, own } from '../core/member';

/** The app doesn't read the body of these responses. */
type Done = unknown;

// Some paths have "financial", others "financials".
export const financialService = {
  getCards: () => member.get<CardRecord[]>(own`/financial/cards`),
  /** Saves a card for later payments. `token` comes from the payment gateway. */
  addCard: (token: string) => member.post<Done>(own`/financials/cards`, { token }),
  deleteCard: (cardId: string) => member.delete<Done>(own`/financial/cards` + query({ token: cardId })),
  /** `bin` is the beginning of the card's number. */
  getIssuer: (bin: string) =>
    member.get<{ results: CardIssuerRecord[] }>(`/financial/card/issuer${query({ bin })}`),
  getInstallments: (bin: string, value: number, order: number) =>
    member.post<InstallmentOption[]>('/financials/orders/groups/installments', { bin, value, order }),
  /** The payment methods of the gateway, including the cash networks. */
  getGatewayMethods: () => member.get<CashMethodRecord[]>('/financial/meli/payment/methods'),

  getBanks: () => ApiClient.get<string[] | null>('/financials/banks'),
  /** The response is a reference to the invoices between two moments, both in seconds since 1970. */
  getBills: (dateStart: string, dateEnd: string) =>
    member.get<unknown>(own`/financial/bills` + query({ dateStart, dateEnd }), {
      text: true,
    }),
  /** Sends invoices by e-mail. `url` is the response of `getBills`, and `monthYear` is written "MM/YYYY". */
  sendBills: (monthYear: string, url: unknown) =>
    member.post<Done>(own`/financials/bills`, { monthYear, url }),
};
