import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import * as send from '~/state/auth/signInCreators';
import { verifyPin } from '~/state/auth/signInFamilies';
import { isFailure, isServersFault, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isConfirmed, settle } from './next';

/** What the page has to say about the PIN: it is good or wrong, or went once more to the mail or the phone. */
export type Notice = 'success' | 'wrong' | 'sentToMail' | 'sentToPhone';

const resends = {
  same: (identifier: string) => send.resendPin(identifier),
  sms: (identifier: string) => send.resendPin(identifier, true),
  whatsapp: send.resendPinWhatsapp,
  call: send.callUserWithPin,
};
export type Channel = keyof typeof resends;

/** The server keeps one PIN for each user: another device may have asked for a newer one, for something else. */
const sendAnew = ({ phone, email }: PinValidationRequest) =>
  phone ? send.phoneRegister(phone) : send.validateEmail(email ?? '');

/** Sends the PIN to the server, or asks for it once more, and leads on from there. */
export function usePin(request: PinValidationRequest) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const username = useAppSelector(({ auth }) => auth.username);
  const [notice, setNotice] = useState<Notice>();
  const error = useErrorDialog();

  const goOn = () => {
    const inView = navigation.isFocused();
    const next = dispatch(settle(request, inView));
    if (!inView || !next) return;
    if (next === 'success') setNotice('success');
    // A used PIN is no page to come back to.
    else navigation.replace(next.page, next.params);
  };
  const isRefused = (last: Outcome) => isFailure(last) && !isServersFault(last) && navigation.isFocused();
  /** The server also refuses what is not needed any more. */
  const isNeedless = async (last: Outcome) => isRefused(last) && dispatch(isConfirmed(request));

  const verify = async (pin: string) => {
    const { email, phone } = request;
    const last = await dispatch(
      phone ? send.verifyPin(pin, phone, 'phone') : send.verifyPin(pin, email ?? '', 'email'),
    );
    if (verifyPin.done.match(last) || (await isNeedless(last))) return goOn();
    if (!navigation.isFocused()) return;
    if (isServersFault(last)) error.show();
    else setNotice('wrong');
  };

  const resend = async (channel: Channel) => {
    let last: Outcome = await dispatch(resends[channel](String(username || request.userName || '')));
    if (await isNeedless(last)) return goOn();
    const waitsForContact = !request.firstPinAction && !request.validateAction;
    if (waitsForContact && isRefused(last)) last = await dispatch(sendAnew(request));
    if (channel === 'call' || !navigation.isFocused()) return;
    if (isFailure(last)) {
      error.show({ title: 'UPS!', message: 'Hubo un error reenviando el pin.' });
    } else setNotice(channel === 'same' && !request.phone ? 'sentToMail' : 'sentToPhone');
  };

  return {
    verify,
    resend,
    notice,
    close: () => setNotice(undefined),
    errorDialog: error.dialog,
  };
}
