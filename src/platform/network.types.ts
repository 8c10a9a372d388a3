/** What the system knows about the network. A field is missing while the system doesn't know it yet. */
export interface NetworkReport {
  isConnected?: boolean;
  isInternetReachable?: boolean;
}

/** The state of the network according to the system. Sends no request to find out. */
export interface Network {
  ask(): Promise<NetworkReport>;
  /** Calls back when the state changes. Returns the function that unsubscribes. */
  onReport(listener: (report: NetworkReport) => void): () => void;
}
