import { createContext } from 'react';

/** Whether a sign-in is running. The sign-in pages set it. */
export const LoggingInContext = createContext({
  isLoggingIn: false,
  toggleIsLoggingIn: (_running: boolean) => {},
});
