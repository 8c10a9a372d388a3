export interface GoogleIdentity {
  /** The token that the server verifies. */
  idToken: string | null;
  user: {
    email: string;
    givenName: string | null;
    familyName: string | null;
  };
}

/** Sign-in with the user's Google account. The client id identifies this app to Google. */
export interface Google {
  /** Rejects when the build has no Google sign-in, when the sign-in fails and when the user cancels it. */
  signIn(clientId: string): Promise<GoogleIdentity>;
  /** Does nothing when the user isn't signed in to Google. */
  signOut(clientId: string): Promise<void>;
}
