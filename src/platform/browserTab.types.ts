export interface BrowserTab {
  /** Shows a page in a browser tab over the app, or in the system's browser where there are no such tabs. */
  openBrowserTab(address: string): Promise<void>;
  /** Does nothing when none is open. */
  closeBrowserTab(): void;
}
