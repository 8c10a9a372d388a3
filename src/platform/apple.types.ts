interface AppleIdentity {
  /** A signed token with the user's e-mail, which the server verifies. */
  identityToken: string | null;
  /** The user's id, which Apple gives to this app alone. */
  user: string;
  /** Apple sends the e-mail and the names only when the user signs in to this app for the first time. */
  email: string | null;
  givenName: string | null;
  familyName: string | null;
}

/** Sign-in with the user's Apple account. */
export interface Apple {
  isSupported(): Promise<boolean>;
  /** Rejects when the user cancels the sign-in. */
  signIn(): Promise<AppleIdentity>;
}
