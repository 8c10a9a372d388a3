/** While `isStill` says so, a finger that moves something doesn't scroll the page too. */
export type UseStillPage = (isStill: () => boolean) => void;
