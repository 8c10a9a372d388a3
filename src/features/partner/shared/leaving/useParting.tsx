/*
 * Runs a `Part` for the member and turns its outcome into a result page, a navigation or an error
 * dialog. `part` combines the typed reason and opinion into a farewell, awaits the `Parting`, and
 * dispatches its request. It keeps the `Parting` in a local variable, because the callbacks given
 * to `send` need its `next` and `goesToStaff` once the request has ended.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSending, type FailureTexts } from '~/blocks/sending/useSending';
import { userDetails } from '~/state/auth/accountCreators';
import { isFailure, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { ProgrammeAlert } from '../ProgrammeAlert';
import { usePartnerId } from '../usePartnerId';
import type { Reason } from './useReasons';
import type { Bond, Part, Parting, Result } from './ways';

const pending = {
  title: 'Solicitud pendiente',
  message: 'Estamos analizando tu caso para darte una respuesta a la brevedad.',
  isFinal: true,
};
const failed = {
  title: 'Ups!',
  message: 'Hubo un error al enviar tu solicitud, por favor intentá nuevamente.',
};
/**
 * The cast widens the type of `reason`, so that a chosen `Reason` can replace the initial
 * undefined.
 */
const nothing = { reason: undefined as Reason | undefined, opinion: '' };

/** Keeps why the member leaves, and sends what she has decided. Returns the result to show, and the dialog for errors. */
export function useParting(bond: Omit<Bond, 'partner'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const partner = usePartnerId();
  // Names the draft after the agreement, for example "leaving 12" for the relation 12, so that
  // what she types about one agreement isn't mixed with another.
  const about = `leaving ${bond.relation?.id ?? 'the programme'}`;
  const { typed, change, send, isSending } = useSending(about, nothing);
  const [result, setResult] = useState<Result>();
  const [alert, setAlert] = useState<FailureTexts>();

  const part = (decided: Part) => {
    // A reason must be chosen before `part` is called: without one this line throws, and nothing
    // is sent.
    const farewell = { reason: typed.reason!.value, partnerFeedback: typed.opinion };
    let parting: Parting | undefined;
    const carryOut = async (): Promise<Outcome | Asked<unknown>> => {
      // `await` accepts both a `Part` that answers at once and one that has to load something
      // first. While the membership id is unknown, `decided` isn't called at all.
      parting = partner === undefined ? undefined : await decided({ ...bond, partner }, farewell);
      if (!parting) return { meta: {} };
      const { request, next } = parting;
      const last = await dispatch(request);
      // A failure returns before the user is reloaded and before `setResult`, so no result page
      // appears for it.
      if (isFailure(last)) return last;
      // The member's roles may have changed, or her membership may have ended.
      void dispatch(userDetails());
      // Only a `Result` object is stored. If `next` is a function, `onDone` calls it instead.
      if (typeof next === 'object') setResult(next);
      return last;
    };
    void send('enviar tu solicitud', carryOut(), {
      onDone: () => typeof parting?.next === 'function' && parting.next(),
      news: 'Recibimos tu solicitud',
      // For requests that go to the staff, a 409 shows `pending` and other failures show `failed`.
      // Otherwise it returns undefined and chooses no texts of its own.
      failure: ({ meta }) =>
        parting?.goesToStaff ? { ...(meta?.status === 409 ? pending : failed), show: setAlert } : undefined,
    });
  };

  const close = () => setAlert(undefined);
  const dialog = (
    <ProgrammeAlert
      visible={!!alert}
      title={alert?.title ?? failed.title}
      message={alert?.message}
      onClose={close}
      onOk={() => {
        close();
        navigation.goBack();
      }}
    />
  );
  return { typed, change, part, isSending, result, dialog };
}
