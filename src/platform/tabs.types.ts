/** Several browser tabs can run the app, with one storage for all. On a phone the app runs only once. */
export interface BrowserTabs {
  areShared: boolean;
  /** Calls back when another browser tab may have changed the storage. Returns the function that unsubscribes. */
  onChange(listener: () => void): () => void;
}
