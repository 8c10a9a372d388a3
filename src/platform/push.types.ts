/**
 * Push messages from the marketplace. In a build without the push service no message arrives, and the token is
 * empty.
 */
export interface Push {
  /**
   * Whether the app may show messages. Also true in a build without the push service, so that the user isn't
   * asked for nothing.
   */
  permitted(): Promise<boolean>;
  /** Asks the user. Rejects only when she couldn't be asked. */
  askPermission(): Promise<boolean>;
  /** The token that identifies this installation to the push service. */
  token(): Promise<string>;
  /**
   * Deletes the token and its subscriptions to topics; the next call of `token` gets a new one. Rejects without
   * network.
   */
  giveUpToken(): Promise<void>;
  /** Calls back when the push service has replaced the token. Returns the function that unsubscribes. */
  onToken(listener: (token: string) => void): () => void;
  subscribe(topic: string): void;
  unsubscribe(topic: string): void;
  /** The link in the message that the user has pressed to start the app. */
  launchedBy(): Promise<string | undefined>;
  /** Calls back with the link of each message that the user presses while the app is in the background. */
  onOpened(listener: (address: string) => void): () => void;
}
