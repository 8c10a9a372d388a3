/** The pages that lie one under the other, as the navigator knows them. */
export interface Pages {
  /** How many steps back there are. */
  depth(): number;
  back(): void;
}

export interface Back {
  /**
   * While `active`, the back key calls this handler instead of leaving the page; of several the newest. A page
   * stays mounted under the next one: its handler is active only while the page has the focus.
   */
  useBack(handler: () => void, active?: boolean): void;
  /** Called once, by whoever owns the navigator. */
  followPages(pages: Pages): void;
  /** Called whenever the number of steps back may have changed. */
  matchHistory(): void;
}
