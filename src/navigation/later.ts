/** The params of a route whose screen comes later. Whoever builds the screen writes them down. */
type Later = Record<string, unknown> | undefined;
export type Open<Names extends string> = Record<Names, Later>;
