interface AttributionEvent {
  /** The token that the service has given to this kind of event. */
  token: string;
  parameters: Record<string, string>;
  transactionId?: string;
}

/**
 * The service that finds out which advertisement brought a user. It is off until `start` is called with the
 * app's token.
 */
export interface Attribution {
  /** Returns the function that stops the service. */
  start(appToken: string): () => void;
  /** Returns at once and never throws: the event is sent in the background. */
  send(event: AttributionEvent): void;
  // The ids resolve to null while the service is off, or where the system has no id of that kind.
  id(): Promise<string | null>;
  idfa(): Promise<string | null>;
  googleAdId(): Promise<string | null>;
}
