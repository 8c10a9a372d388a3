/** A way to pay, as the server offers it; `waysToPay.ts` describes each. "Mercadopago" is cash at a counter. */
export type WayToPay = keyof PaymentOptionsRecord['options'];
/** The way to pay in the request that confirms a purchase. Cards are sent as "Mercadopago" too. */
export type PaymentMethodCode = Exclude<WayToPay, 'Card'>;

/** The payment for the part of a purchase that account money doesn't cover. */
export interface PaymentRecord {
  type: 'Bank' | 'Mercadopago';
  /**
   * The card's brand or the cash network. For a payment on the gateway's page it is the name of the way to
   * pay in capitals.
   */
  method?: string | null;
  status: string;
  /** The id with which the gateway's payment page is opened. */
  preference_id?: string | null;
  /** The code to tell at the counter of a cash network, and the URL of the payment slip. */
  ref_id?: string | null;
  ref_url?: string | null;
  /** Why a receipt was refused. */
  rejection_reason?: string | null;
}

export interface Denied {
  type_to_deny: string[];
  /** Ids of card issuers, of saved cards and of cash networks. */
  ids_to_deny: string[];
}

/** How a purchase may be paid. A way that is missing or false isn't available. */
export interface PaymentOptionsRecord {
  /** Account money; `refunds` comes from exchanges. */
  balance: { credit: number; refunds: number };
  options: {
    Card?: (Denied & { gateway: boolean; aggregator: boolean }) | false;
    Mercadopago?: Denied | false;
    Bank?: boolean;
    Pasarela?: boolean;
    Pasarela_MC?: boolean;
  };
}

export interface ConfirmOrderRequest {
  useRefunds: boolean;
  useCredit: boolean;
  /** Absent when account money pays all of it. */
  paymentInType?: PaymentMethodCode;
  /** The cash network or the card's brand. */
  mercadoPagoMethod?: string;
  installments?: number;
  cardBin?: string;
  cardToken?: string;
  deviceId?: string;
  marketingData?: { id_type?: 'idfa' | 'gps_adid'; id?: string; adid: string };
}

/** A card that the buyer saved. */
export interface CardRecord {
  id: string;
  /** "credit_card", "debit_card" or another. */
  payment_type_id: string;
  last_four_digits: string;
  first_six_digits: string;
  secure_thumbnail: string;
  expiration_month: number;
  expiration_year: number;
  name?: string | null;
}

export interface CardIssuerRecord {
  id: string;
  payment_type_id: string;
  secure_thumbnail: string;
  settings: { card_number: { length: number }; security_code: { length: number } }[];
}

export interface InstallmentOption {
  processing_mode: 'gateway' | 'aggregator';
  payment_method_id: string;
  payer_costs: {
    /** "gateway" has codes for some: 13, 16, 7 and 8 are 3, 6, 12 and 18. */
    installments: number;
    installment_amount: number;
    installment_rate: number;
    total_amount: number;
  }[];
}

export interface CashMethodRecord {
  id: string;
  name: string;
  /** "ticket", "atm" or another. */
  payment_type_id: string;
  secure_thumbnail: string;
}
