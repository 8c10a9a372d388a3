export interface AttributionEvent {
  /** What the service's account calls this kind of event. */
  token: string;
  parameters: Record<string, string>;
  transactionId?: string;
}

/** The service that knows which advertisement brought a user. It stays off until it is started with the app's token. */
export interface Attribution {
  /** Answers how to stop. */
  start(appToken: string): () => void;
  /** Nobody waits for it, and it never fails. */
  send(event: AttributionEvent): void;
  // Each id is null while the service is off or where the system has none of the kind.
  id(): Promise<string | null>;
  idfa(): Promise<string | null>;
  googleAdId(): Promise<string | null>;
}
