import type { PinValidationRequest, UserName } from './pinValidation';

/** What the social networks know of a person, to fill the form of a registration. */
export interface SocialUser {
  first_name?: string | null;
  last_name?: string | null;
  email?: string | null;
}

/** Asks for a new contact; the present one is given where there is one. */
type ContactChange<Kind extends 'email' | 'phone'> =
  | (Pick<PinValidationRequest, Kind | 'userName' | 'edit' | 'isLoggedIn' | 'config'> & {
      /** Of somebody whose phone is still missing. */
      email?: string | null;
    })
  | undefined;

/** The pages of `Auth`: signing in, registering, and every PIN. */
export type SignInRoutes = {
  LoginOrRegister: undefined;
  /** The password was changed a moment ago, and the user signed out. */
  Login: { passwordEdition?: boolean } | undefined;
  RecoverPasswordEmail: { username?: string } | undefined;
  PinOptions: { user: string; recoverPassword?: boolean };
  PinRecover: { channel: 'EMAIL' | 'SMS'; identifier: string };
  /** `edit` is true for a user who is signed in, false after a recovery. */
  ResetPassword: { edit?: boolean; userName?: UserName } | undefined;
  Register: undefined;
  CreateAccount: { user?: SocialUser; appleToken?: string; fbToken?: string } | undefined;
  Validate: PinValidationRequest;
  ValidateEmail: ContactChange<'email'>;
  ValidatePhone: ContactChange<'phone'>;
  PhoneRegister:
    { userName?: UserName; email?: string | null; phone?: string | null; isLoggedIn?: boolean } | undefined;
  /** `edit` is true from the personal data, false from an order that waits for the number. */
  PersonIdRegister: { edit?: boolean; allowCreateTag?: boolean; userName?: UserName } | undefined;
};
