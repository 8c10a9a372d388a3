import type { Opener, PinValidationRequest, UserName } from './pinValidation';

/** What a social network knows about a person. It fills the form of the registration. */
interface SocialUser {
  first_name?: string | null;
  last_name?: string | null;
  email?: string | null;
}

/** The params of a page that asks for a new e-mail or phone. They have the present one, if there is one. */
type ContactChange<Kind extends 'email' | 'phone'> = Pick<PinValidationRequest, Kind | Opener> | undefined;

/** The pages of `Auth`: signing in, registering, and all pages for a PIN. */
export type SignInRoutes = {
  LoginOrRegister: undefined;
  /** With `passwordEdition` the back button leaves the sign-in, because the pages below need the old password. */
  Login: { passwordEdition?: boolean } | undefined;
  RecoverPasswordEmail: { username?: string } | undefined;
  PinOptions: { user: string; recoverPassword?: boolean };
  PinRecover: { channel: 'EMAIL' | 'SMS'; identifier: string };
  /** `edit` is true for a user who is signed in, false after a recovery. */
  ResetPassword: { edit?: boolean } | undefined;
  Register: undefined;
  CreateAccount: { user?: SocialUser; appleToken?: string; fbToken?: string } | undefined;
  Validate: PinValidationRequest;
  ValidateEmail: ContactChange<'email'>;
  ValidatePhone: ContactChange<'phone'>;
  PhoneRegister: { userName?: UserName } | undefined;
  /** `edit` is true if it was opened from the personal data, false if from an order that needs the number. */
  PersonIdRegister: { edit?: boolean } | undefined;
};
