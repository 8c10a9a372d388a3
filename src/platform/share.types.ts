/** Opens the system's share sheet for a link. Never rejects. */
export type Share = (title: string, link: string) => Promise<void>;
