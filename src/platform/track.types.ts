/** The services for analytics and crash reports. Both functions return at once and never throw. */
export interface Track {
  event(name: string, data: object): void;
  error(error: unknown): void;
}
