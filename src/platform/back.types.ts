/** The open pages, as the navigator knows them. */
export interface OpenPages {
  /** How many times the user can go back. */
  depth(): number;
  back(): void;
}

export interface Back {
  /**
   * While the page is in view and `active`, the back key calls this handler instead of leaving the page. Of several
   * handlers only the newest is called.
   */
  useBack(handler: () => void, active?: boolean): void;
  /** Connects the browser's back button to the navigator. Called once, when the navigator mounts. */
  followPages(pages: OpenPages): void;
  /** Brings the browser's history in line with the open pages. Called whenever a page may have opened or closed. */
  matchHistory(): void;
}
