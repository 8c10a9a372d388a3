import { AppConfig } from '~/base/config';
import { google } from '~/platform/google';
import type { GoogleIdentity } from '~/platform/google.types';

/** Also rejects when the user cancels the sign-in. */
export const signinGoogle = (): Promise<GoogleIdentity> => google.signIn(AppConfig.GOOGLE_WEB_CLIENT_ID);

export const singGoogleOut = (): Promise<void> => google.signOut(AppConfig.GOOGLE_WEB_CLIENT_ID);
