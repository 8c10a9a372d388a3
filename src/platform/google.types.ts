export interface GoogleIdentity {
  /** What the server checks. */
  idToken: string | null;
  user: {
    id: string;
    email: string;
    name: string | null;
    givenName: string | null;
    familyName: string | null;
  };
}

/** Sign-in with the user's Google account, for the app that this client id names. */
export interface Google {
  /** Fails when it is missing here, goes wrong or the user cancels it. */
  signIn(clientId: string): Promise<GoogleIdentity>;
  /** Does nothing when she isn't signed in to Google. */
  signOut(clientId: string): Promise<void>;
}
