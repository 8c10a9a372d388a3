/** The pages that lie one under the other, as the navigator knows them. */
export interface Pages {
  /** How many steps back there are. */
  depth(): number;
  back(): void;
}

export interface Back {
  /** While `active`, the back key calls this handler instead of leaving the page; of several the newest. */
  useBack(handler: () => void, active?: boolean): void;
  /** Called once, by whoever owns the navigator. */
  followPages(pages: Pages): void;
  /** Called whenever the number of steps back may have changed. */
  matchHistory(): void;
}
