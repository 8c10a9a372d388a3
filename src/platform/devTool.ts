const say = (write: (...line: unknown[]) => void) =>
  __DEV__ && process.env.NODE_ENV !== 'test' ? write : () => undefined;

/** Logs for the developer, in development builds only. Never log a token, a PIN or a password. */
export const devToolClient = {
  clear: say(() => console.clear()),
  debug: say((...line) => console.debug(...line)),
  error: say((...line) => console.warn(...line)),
};
