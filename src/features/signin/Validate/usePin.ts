import { useRef, useState } from 'react';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import type { RouteName } from '~/navigation/routes';
import { useReplace } from '~/navigation/useReplace';
import { useStillInView } from '~/platform/inView';
import { isConfirmed, proveContact } from '~/state/auth/pins';
import * as send from '~/state/auth/signInCreators';
import { isFailure, isRefused, type Asked, type Outcome } from '~/state/core/ask';
import { getToken } from '~/state/core/session';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useRunning } from '../shared/useRunning';
import { doneText, settle } from './next';

/** The dialog that the page shows: the PIN was right or wrong, or a PIN was sent again. */
export type Notice = 'success' | 'wrong' | 'renewed' | 'sentToMail' | 'sentToPhone';

const resends = {
  same: (identifier: string) => send.resendPin(identifier),
  sms: (identifier: string) => send.resendPin(identifier, true),
  whatsapp: send.resendPinWhatsapp,
};
export type Channel = keyof typeof resends | 'call';
type Sent = Outcome | Asked<unknown>;

const wrongPin = { message: 'El código que ingresaste es incorrecto.' };

/** Checks the PIN or has it sent again, and then opens the next page or a dialog. */
export function usePin(request: PinValidationRequest) {
  const dispatch = useAppDispatch();
  const isStillInView = useStillInView();
  const replaceWith = useReplace();
  const username = useAppSelector(({ auth }) => auth.username);
  const { isRunning, run } = useRunning();
  const [notice, setNotice] = useState<Notice>();
  const sending = useSending();
  const error = useErrorDialog();
  const { phone, email, firstPinAction, validateAction } = request;

  const goOn = (signIn: string) => {
    const next = dispatch(settle(request, isStillInView(), signIn));
    if (next === 'success') setNotice('success');
    // Replaces this page, because the PIN is used up and going back would be of no use.
    else if (next) replaceWith<RouteName>(next.page, next.params);
  };

  /** Has the last PIN sent again. */
  const repeat = (channel: Channel): Promise<Sent> => {
    const identifier = String(username || request.userName || '');
    return channel === 'call' ? send.callUserWithPin(identifier) : dispatch(resends[channel](identifier));
  };
  /**
   * Has a new PIN sent, because the old one can't always be sent again: the server keeps only one for each user, which
   * may be used up, or replaced by a PIN for something else.
   */
  const sendAnew = async (channel: Channel = 'same'): Promise<Sent> => {
    if (phone && channel === 'whatsapp' && !firstPinAction)
      return dispatch(send.phoneRegisterWhatsapp(phone));
    const last: Sent = await (firstPinAction
      ? dispatch(proveContact(phone ? 'phone' : 'email'))
      : dispatch(phone ? send.phoneRegister(phone) : send.validateEmail(email ?? '')));
    // The server sends a new PIN by SMS or e-mail. Then it can repeat it in the way that she has chosen.
    const isHerWay = channel === 'same' || (channel === 'sms' && !!phone);
    return isHerWay || isFailure(last) ? last : repeat(channel);
  };
  const tellOfSending = (last: Sent, sent: Notice) => {
    if (!isFailure(last)) return setNotice(sent);
    error.tell(last, { title: 'UPS!', message: 'Hubo un error reenviando el pin.' });
  };

  const wasUnanswered = useRef(false);
  const verify = async (pin: string) => {
    const signIn = getToken();
    const isRight = await sending.send(
      request.field ? `confirmar tu ${request.field}` : 'validar tu cuenta',
      send.verifyPin(pin, request),
      {
        news: request.field && !firstPinAction ? doneText(request).split('\n')[0] : undefined,
        failure: (last) => {
          // Her session has ended, and the PIN wasn't sent.
          if (last.meta?.told) return undefined;
          if (isRefused(last)) return { ...wrongPin, show: () => void run(refuse()) };
          wasUnanswered.current = true;
          return undefined;
        },
      },
    );
    if (isRight) goOn(signIn);
  };
  const refuse = async () => {
    // If the response to an earlier try was lost, the PIN may have been right and is used up now. For the present
    // e-mail or phone the server stores no result that the app could look up, so the user gets a new PIN.
    if (!firstPinAction || !wasUnanswered.current) return setNotice('wrong');
    wasUnanswered.current = false;
    tellOfSending(await sendAnew(), 'renewed');
  };

  /** The user has been on the page for another e-mail or phone, so the server may have sent the last PIN there. */
  const mayBeElsewhere = useRef(false);
  const resend = async (channel: Channel) => {
    let last = await (mayBeElsewhere.current ? sendAnew(channel) : repeat(channel));
    // The server also refuses if no PIN is needed any more, because an earlier one has already been accepted.
    if (isRefused(last) && isStillInView() && (await dispatch(isConfirmed(request)).catch(() => false)))
      return goOn(getToken());
    if (!validateAction && isRefused(last) && isStillInView()) last = await sendAnew(channel);
    if (!isFailure(last)) mayBeElsewhere.current = false;
    if (channel !== 'call') tellOfSending(last, channel === 'same' && !phone ? 'sentToMail' : 'sentToPhone');
  };

  return {
    isRunning,
    verify: (pin: string) => run(verify(pin)),
    resend: (channel: Channel) => run(resend(channel)),
    correct: () => {
      mayBeElsewhere.current = true;
    },
    notice,
    close: () => setNotice(undefined),
    errorDialog: error.dialog,
  };
}
