import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { useReplace } from '~/navigation/useReplace';
import { isConfirmed, proveContact } from '~/state/auth/pins';
import * as send from '~/state/auth/signInCreators';
import { verifyPin } from '~/state/auth/signInFamilies';
import { isFailure, isServersFault, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { settle } from './next';

/** What the page has to say about the PIN: it is good or wrong, or went once more to the mail or the phone. */
export type Notice = 'success' | 'wrong' | 'renewed' | 'sentToMail' | 'sentToPhone';

const resends = {
  same: (identifier: string) => send.resendPin(identifier),
  sms: (identifier: string) => send.resendPin(identifier, true),
  whatsapp: send.resendPinWhatsapp,
  call: send.callUserWithPin,
};
export type Channel = keyof typeof resends;
type Sent = Outcome | Asked<unknown>;

/** Sends the PIN to the server, or asks for it once more, and leads on from there. */
export function usePin(request: PinValidationRequest) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const replaceWith = useReplace();
  const username = useAppSelector(({ auth }) => auth.username);
  const [notice, setNotice] = useState<Notice>();
  const error = useErrorDialog();
  const { phone, email, firstPinAction, validateAction } = request;

  const goOn = () => {
    const inView = navigation.isFocused();
    const next = dispatch(settle(request, inView));
    if (!inView || !next) return;
    if (next === 'success') setNotice('success');
    // A used PIN is no page to come back to.
    else replaceWith(next.page, next.params);
  };
  const isRefused = (last: Sent) => isFailure(last) && !isServersFault(last) && navigation.isFocused();

  /** The server keeps one PIN for each user: it may be used up, or replaced by one for something else. */
  const sendAnew = (): Promise<Sent> => {
    if (firstPinAction) return dispatch(proveContact(phone ? 'phone' : 'email'));
    return dispatch(phone ? send.phoneRegister(phone) : send.validateEmail(email ?? ''));
  };
  const tellOfSending = (last: Sent, sent: Notice) => {
    if (!navigation.isFocused()) return;
    if (!isFailure(last)) return setNotice(sent);
    error.show({ title: 'UPS!', message: 'Hubo un error reenviando el pin.' });
  };

  const wasUnanswered = useRef(false);
  const verify = async (pin: string) => {
    const last = await dispatch(send.verifyPin(pin, request));
    if (verifyPin.done.match(last)) return goOn();
    if (!navigation.isFocused()) return;
    if (isServersFault(last)) {
      wasUnanswered.current = true;
      return error.tell(last);
    }
    // It may have been right the first time, and nothing that the server keeps would tell.
    if (!firstPinAction || !wasUnanswered.current) return setNotice('wrong');
    wasUnanswered.current = false;
    tellOfSending(await sendAnew(), 'renewed');
  };

  const resend = async (channel: Channel) => {
    let last: Sent = await dispatch(resends[channel](String(username || request.userName || '')));
    // The server also refuses what is not needed any more.
    if (isRefused(last) && (await dispatch(isConfirmed(request)).catch(() => false))) return goOn();
    if (!validateAction && isRefused(last)) last = await sendAnew();
    if (channel !== 'call') tellOfSending(last, channel === 'same' && !phone ? 'sentToMail' : 'sentToPhone');
  };

  return {
    verify,
    resend,
    notice,
    close: () => setNotice(undefined),
    errorDialog: error.dialog,
  };
}
