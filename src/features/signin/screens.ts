/*
 * Maps the name of each sign-in page to a function that loads its module, so that the code of a
 * page runs only once the page is asked for.
 */
import type { Screens } from '~/navigation/routes';
import type { SignInRoutes } from '~/navigation/signIn';

/**
 * The paths have to stay literal, because the bundler resolves them when it builds the app.
 */
export const signInScreens: Screens<keyof SignInRoutes> = {
  LoginOrRegister: () => require('./LoginOrRegister'),
  Login: () => require('./Login'),
  RecoverPasswordEmail: () => require('./RecoverPasswordEmail'),
  PinOptions: () => require('./PinOptions'),
  PinRecover: () => require('./PinRecover'),
  ResetPassword: () => require('./ResetPassword'),
  Register: () => require('./Register'),
  CreateAccount: () => require('./CreateAccount'),
  Validate: () => require('./Validate'),
  ValidateEmail: () => require('./ValidateEmail'),
  ValidatePhone: () => require('./ValidatePhone'),
  PhoneRegister: () => require('./PhoneRegister'),
  PersonIdRegister: () => require('./PersonIdRegister'),
};
