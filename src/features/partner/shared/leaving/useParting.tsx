import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { userDetails } from '~/state/auth/accountCreators';
import type { Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import type { Farewell } from '~/state/partner/service';
import { ProgrammeAlert } from '../ProgrammeAlert';
import { usePartnerId } from '../usePartnerId';
import { useSending } from '../useSending';
import type { Bond, Part, Result } from './ways';

const alerts = {
  pending: {
    title: 'Solicitud pendiente',
    message: 'Estamos analizando tu caso para darte una respuesta a la brevedad.',
  },
  failed: {
    title: 'Ups!',
    message: 'Hubo un error al enviar tu solicitud, por favor intentá nuevamente.',
  },
};

/** Carries out what was decided, and tells what came of it. */
export function useParting(bond: Omit<Bond, 'partner'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const partner = usePartnerId();
  const error = useErrorDialog();
  const { isSending, send, errorDialog } = useSending();
  const [isPreparing, setPreparing] = useState(false);
  const [result, setResult] = useState<Result>();
  const [alert, setAlert] = useState<keyof typeof alerts>();

  const part = async (decided: Part, farewell: Farewell) => {
    setPreparing(true);
    const parting = partner === undefined ? undefined : await decided({ ...bond, partner }, farewell);
    setPreparing(false);
    if (!parting) return error.show();
    if (!navigation.isFocused()) return undefined;
    const { request, next, goesToStaff } = parting;
    const isDone = await send(
      request,
      () => (typeof next === 'function' ? next() : setResult(next)),
      goesToStaff ? ({ meta }: Outcome) => setAlert(meta?.status === 409 ? 'pending' : 'failed') : undefined,
    );
    // She may have another role now, or no membership.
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
        {...(alert && alerts[alert])}
        onClose={close}
        onOk={() => {
          close();
          navigation.goBack();
        }}
      />
    </>
  );
  return { part, isSending: isSending || isPreparing, result, dialogs };
}
