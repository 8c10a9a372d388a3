export interface Links {
  /** The address that the app was opened with. */
  launchLink(): Promise<string | undefined>;
  /** Addresses that reach the app while it runs. */
  onLink(listener: (address: string) => void): () => void;
}
