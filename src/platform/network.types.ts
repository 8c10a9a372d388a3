/** What the system says of the network. A field that it has not settled yet is missing. */
export interface NetworkReport {
  isConnected?: boolean;
  isInternetReachable?: boolean;
}

/** The system's own knowledge: no address is asked to find out. */
export interface Network {
  ask(): Promise<NetworkReport>;
  /** Answers how to stop listening. */
  onReport(listener: (report: NetworkReport) => void): () => void;
}
