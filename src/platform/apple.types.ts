export interface AppleIdentity {
  /** A signed text that names the user's e-mail; the server checks it. */
  identityToken: string | null;
  /** Her id for this app. */
  user: string;
  /** These come only the first time that she signs in to this app. */
  email: string | null;
  givenName: string | null;
  familyName: string | null;
}

/** Sign-in with the user's Apple account. */
export interface Apple {
  isSupported(): Promise<boolean>;
  /** Fails when the user cancels it. */
  signIn(): Promise<AppleIdentity>;
}
