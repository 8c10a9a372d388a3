export interface Links {
  /** The address that the app was opened with. */
  launchLink(): Promise<string | undefined>;
  /** Calls back with each link that is opened while the app runs. Returns the function that unsubscribes. */
  onLink(listener: (address: string) => void): () => void;
}
