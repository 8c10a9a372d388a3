/** The services that count what users do and gather crashes. Nobody waits for them, and they never fail. */
export interface Track {
  event(name: string, data: object): void;
  error(error: unknown): void;
}
