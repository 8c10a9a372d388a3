/** Messages that the marketplace sends to the phone. Without the service nothing arrives and the token is empty. */
export interface Push {
  /** Nobody has to be asked: the user lets the app show messages, or there are none. */
  permitted(): Promise<boolean>;
  /** Asks her. Fails only when she couldn't be asked. */
  askPermission(): Promise<boolean>;
  /** What names this installation to the service; empty when it has no name yet. */
  token(): Promise<string>;
  /** The service forgets it, with its topics, and gives another one when asked. Fails without network. */
  giveUpToken(): Promise<void>;
  onToken(listener: (token: string) => void): () => void;
  subscribe(topic: string): void;
  unsubscribe(topic: string): void;
  /** The address in the message whose touch started the app. */
  launchedBy(): Promise<string | undefined>;
  /** Messages touched while the app was in the background, by their address. */
  onOpened(listener: (address: string) => void): () => void;
}
