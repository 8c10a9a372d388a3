/** What the gateway gives for a card: it pays once. */
export interface CardToken {
  id: string;
  /** Of a card that is saved already. */
  card_id?: string;
  first_six_digits?: string;
  last_four_digits?: string;
  cardholder?: { name?: string };
  expiration_month?: number;
  expiration_year?: number;
}

/** What the page says that asks the gateway. */
export interface TokenAnswer {
  token?: CardToken;
  deviceId?: string;
}
