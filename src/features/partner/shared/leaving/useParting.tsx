import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useIsHere } from '~/blocks/useWhileHere';
import { userDetails } from '~/state/auth/accountCreators';
import { failureText, type Asked, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import type { Farewell } from '~/state/partner/service';
import { ProgrammeAlert } from '../ProgrammeAlert';
import { usePartnerId } from '../usePartnerId';
import { useSending } from '../useSending';
import type { Bond, Part, Result } from './ways';

const failed = {
  title: 'Ups!',
  message: 'Hubo un error al enviar tu solicitud, por favor intentá nuevamente.',
};
function alertOf(last: Outcome | Asked<unknown>): typeof failed {
  if (last.meta?.status === 409)
    return {
      title: 'Solicitud pendiente',
      message: 'Estamos analizando tu caso para darte una respuesta a la brevedad.',
    };
  return { ...failed, message: failureText(last, failed.message) };
}

/** Sends what the member has decided. Returns the result to show, and the dialogs for errors. */
export function useParting(bond: Omit<Bond, 'partner'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isHere = useIsHere();
  const partner = usePartnerId();
  const error = useErrorDialog();
  const { isSending, send, errorDialog } = useSending();
  const [isPreparing, setPreparing] = useState(false);
  const [result, setResult] = useState<Result>();
  const [alert, setAlert] = useState<typeof failed>();
  const [isSent, setSent] = useState(false);

  const part = async (decided: Part, farewell: Farewell) => {
    setPreparing(true);
    const parting = partner === undefined ? undefined : await decided({ ...bond, partner }, farewell);
    setPreparing(false);
    if (!parting) return error.tell(undefined);
    if (!isHere()) return undefined;
    const { request, next, goesToStaff } = parting;
    const isDone = await send(
      request,
      () => (typeof next === 'function' ? next() : setResult(next)),
      goesToStaff ? (last) => setAlert(alertOf(last)) : undefined,
    );
    setSent(isDone);
    // The member's roles may have changed, or her membership may have ended.
    if (isDone) void dispatch(userDetails());
    return undefined;
  };

  const close = () => setAlert(undefined);
  const dialogs = (
    <>
      {error.dialog}
      {errorDialog}
      <ProgrammeAlert
        visible={!!alert}
        {...alert}
        onClose={close}
        onOk={() => {
          close();
          navigation.goBack();
        }}
      />
    </>
  );
  return { part, isSending: isSending || isPreparing, isSent, result, dialogs };
}
