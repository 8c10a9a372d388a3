/** While `isStill` returns true, touches don't scroll the page, because the user is dragging something. */
export type UseStillPage = (isStill: () => boolean) => void;
