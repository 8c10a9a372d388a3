/**
 * In a sandbox build in the browser, adds what a phone would do now to `window.recorded`, where tests can read
 * it. Never record a token, a PIN or a password.
 */
export type Recorder = (what: string, data?: unknown) => void;
