/** The gateway's token for a card. It can be used for one payment. */
export interface CardToken {
  id: string;
  /** The id of the card, if it is a saved one. */
  card_id?: string;
  first_six_digits?: string;
  last_four_digits?: string;
  cardholder?: { name?: string };
  expiration_month?: number;
  expiration_year?: number;
}

/** The message with which `AddCardWebView` gets the token. */
export interface TokenAnswer {
  token?: CardToken;
  deviceId?: string;
}
