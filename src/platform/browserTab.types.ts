/** `left`: the user closed the tab herself. `returned`: a link in it led back to the app, or the app closed it. */
export type TabEnd = 'left' | 'returned';

export interface BrowserTab {
  /**
   * Shows a page in a browser tab over the app, or in the system's browser where there are no such tabs. Answers when
   * the user is back. The link that brought her reaches the app as every other link does.
   */
  openBrowserTab(address: string, color?: string): Promise<TabEnd>;
  /** Does nothing when none is open. */
  closeBrowserTab(): void;
}
