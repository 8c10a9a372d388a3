/** What a PIN confirms, as the user reads it. A registration has none. */
export type PinValidationField = 'mail' | 'celular' | 'contraseña' | 'retiro' | 'medio de cobro';

/** Her nickname, or her id where she has none yet. */
export type UserName = string | number | null;

/** Opens the page that asks for a PIN. It learns everything from here, and says itself how it goes on. */
export interface PinValidationRequest {
  /** New for every opening. */
  key?: number;
  /** Where the PIN went. A phone decides, whatever the e-mail is. */
  email?: string | null;
  phone?: string | null;
  userName?: UserName;
  /** How it went to the phone. */
  method?: 'por SMS' | 'por Whatsapp';
  /** The e-mail of a registration: the same PIN can be sent again at any time. */
  validatingMail?: boolean;
  /** Given by the pages of the account, whatever it is. */
  edit?: boolean;
  /** No registration is under way: nothing to cancel, no steps to count. */
  config?: boolean;
  isLoggedIn?: boolean;
  /** The PIN only proves the present contact; the new one comes next. */
  firstPinAction?: boolean;
  /** The server has the change already and waits for the PIN. */
  validateAction?: boolean;
  field?: PinValidationField;
  /** As it was typed. */
  withdrawalAmount?: string;
  /** What the server saves of her account then, as it was sent. */
  account?: Record<string, unknown>;
  /** From the link in an e-mail. */
  params?: { pin: string };
}

type Contact = { email: string } | { phone: string };
const both = (contact: Contact) => ({ email: null, phone: null, ...contact });
const fieldOf = (contact: Contact) => ('phone' in contact ? 'celular' : 'mail');
const fromAccount = { edit: true, config: true, isLoggedIn: true } as const;
const request = (fields: PinValidationRequest): PinValidationRequest => ({ key: Date.now(), ...fields });

/** The requests for a PIN, one for each occasion. */
export const pinRequest = {
  registrationEmail: (email: string, userName: string) =>
    request({ email, phone: null, userName, validatingMail: true }),
  registrationPhone: (phone: string, userName: UserName | undefined, method: 'por SMS' | 'por Whatsapp') =>
    request({ phone, userName, method }),

  /** Before a contact is changed: a PIN to the present one. */
  presentContact: (contact: Contact, userName: UserName) =>
    request({ ...both(contact), ...fromAccount, userName, firstPinAction: true, field: fieldOf(contact) }),
  /** After that: a PIN to the new one. `opener` is what the page that asked for the contact was opened with. */
  newContact: (
    contact: Contact,
    opener: Pick<PinValidationRequest, 'userName' | 'edit' | 'isLoggedIn' | 'config'>,
  ) =>
    request({
      ...both(contact),
      userName: opener.userName,
      edit: opener.edit,
      isLoggedIn: opener.isLoggedIn,
      ...(opener.config && { config: true }),
      firstPinAction: false,
      field: fieldOf(contact),
    }),

  /** For what the server keeps until a PIN confirms it; it goes to the e-mail. */
  action: (
    field: 'contraseña' | 'retiro' | 'medio de cobro',
    email: string | null | undefined,
    details?: Pick<PinValidationRequest, 'withdrawalAmount' | 'account'>,
  ) => request({ email, phone: null, ...fromAccount, validateAction: true, field, ...details }),
};
