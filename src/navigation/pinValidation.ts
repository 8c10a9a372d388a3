/** What the PIN confirms, as a text for the user. Undefined during a registration. */
export type PinValidationField = 'mail' | 'celular' | 'contraseña' | 'retiro' | 'medio de cobro';

/** The user's nickname, or her id if she has no nickname yet. */
export type UserName = string | number | null;

/** The params of `Validate`, the page that asks for a PIN. They also decide which page comes next. */
export interface PinValidationRequest {
  /** A new one each time, so that a new page opens. */
  key?: number;
  /** Where the PIN was sent. If there is a `phone`, it was sent to the phone, even if there is an `email` too. */
  email?: string | null;
  phone?: string | null;
  userName?: UserName;
  /** How the PIN was sent to the phone. */
  method?: 'por SMS' | 'por Whatsapp';
  /** The PIN confirms the e-mail of a registration. The user can have the same PIN sent again at any time. */
  validatingMail?: boolean;
  /** Given on the pages of the account, undefined during a registration. */
  edit?: boolean;
  /** There is no registration, so the page has no button to cancel it and doesn't count its steps. */
  config?: boolean;
  isLoggedIn?: boolean;
  /** The PIN only confirms the present e-mail or phone. Then the user enters the new one. */
  firstPinAction?: boolean;
  /** The server already has the change, and saves it when the PIN is right. */
  validateAction?: boolean;
  field?: PinValidationField;
  /** The digits of the amount. */
  withdrawalAmount?: string;
  /** The payout account that the server saves when the PIN is right. */
  account?: Record<string, unknown>;
  /** The PIN from the link in an e-mail. */
  params?: { pin: string };
}

/** What the page for a new e-mail or phone passes on to the next `Validate`. */
export type Opener = 'userName' | 'validatingMail' | 'edit' | 'isLoggedIn' | 'config';

type Contact = { email: string } | { phone: string };
const both = (contact: Contact) => ({ email: null, phone: null, ...contact });
const fieldOf = (contact: Contact) => ('phone' in contact ? 'celular' : 'mail');
const fromAccount = { edit: true, config: true, isLoggedIn: true } as const;
const request = (fields: PinValidationRequest): PinValidationRequest => ({ key: Date.now(), ...fields });

/** Makes the params of `Validate`, with one function for each occasion. */
export const pinRequest = {
  registrationEmail: (email: string, userName: string) =>
    request({ email, phone: null, userName, validatingMail: true }),
  registrationPhone: (phone: string, userName: UserName | undefined, method: 'por SMS' | 'por Whatsapp') =>
    request({ phone, userName, method }),

  /** Before the user changes her e-mail or phone: a PIN to the present one. */
  presentContact: (contact: Contact, userName: UserName) =>
    request({ ...both(contact), ...fromAccount, userName, firstPinAction: true, field: fieldOf(contact) }),
  /** After that: a PIN to the new one. `opener` has the params of the page on which the user entered it. */
  newContact: (contact: Contact, opener: Pick<PinValidationRequest, Opener>) =>
    request({
      ...both(contact),
      userName: opener.userName,
      validatingMail: opener.validatingMail,
      edit: opener.edit,
      isLoggedIn: opener.isLoggedIn,
      ...(opener.config && { config: true }),
      firstPinAction: false,
      field: fieldOf(contact),
    }),

  /** For a change that the server saves only after a PIN. It sends that PIN by e-mail. */
  action: (
    field: 'contraseña' | 'retiro' | 'medio de cobro',
    email: string | null | undefined,
    details?: Pick<PinValidationRequest, 'withdrawalAmount' | 'account'>,
  ) => request({ email, phone: null, ...fromAccount, validateAction: true, field, ...details }),
};
