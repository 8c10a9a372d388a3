/**
 * Files that the app has left in the phone's cache: shipping labels, copies of photos and receipts, pictures
 * from the server.
 */
export interface Copies {
  /** Deletes all of them. */
  clear(): Promise<void>;
}
