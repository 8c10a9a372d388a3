/** What the app has put on the phone by the way: shipping labels, copies of photos and receipts, pictures it has shown. */
export interface Copies {
  /** Takes all of it away. */
  clear(): Promise<void>;
}
