/** `left`: the user closed the tab herself. `returned`: a link in it led back to the app, or the app closed it. */
export type TabEnd = 'left' | 'returned';

export interface BrowserTab {
  /**
   * Shows a page in a browser tab over the app, or in the system's browser where there are no such tabs. Resolves when
   * the user is back in the app. If a link led back, `links.onLink` reports it like any other link.
   */
  openBrowserTab(address: string, color?: string): Promise<TabEnd>;
  /** Does nothing when no tab is open. */
  closeBrowserTab(): void;
}
