/** Notes what a phone would do now, where a sandbox build runs in a browser. Never a token, a PIN or a password. */
export type Recorder = (what: string, data?: unknown) => void;
