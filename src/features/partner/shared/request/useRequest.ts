import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { hasRole, type PartnerRole } from '~/base/roles';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import type { Routes } from '~/navigation/routes';
import { userDetails } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

const CONFLICT = 409;

/** Asking to be part of the programme. Who has asked already has the role `waiting`. */
export function useRequest(waiting: PartnerRole) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const isFocused = useIsFocused();
  const isSent = useAppSelector(({ auth }) => hasRole(auth.userDetails, waiting));
  const [sending, setSending] = useState(false);
  const error = useErrorDialog();

  /** An earlier try may have arrived, though its answer never did. */
  const isSentAfterAll = async () => {
    const last = await dispatch(userDetails());
    return userDetails.done.match(last) && hasRole(last.userDetails, waiting);
  };
  const send = async (request: Request) => {
    setSending(true);
    const last = await dispatch(request);
    const isDone = !isFailure(last);
    const isKnown = isDone || (last.meta?.status === CONFLICT && (await isSentAfterAll()));
    setSending(false);
    if (!isKnown) return error.show();
    if (!isDone) return;
    // Who reads something else meanwhile is told when she comes back.
    if (!navigation.isFocused()) return void dispatch(userDetails());
    navigation.replace('ResellerFinishScreen', { isSupplier: waiting === 'ROLE_SUPPLIER_PENDING' });
  };
  return { isSent: isSent && isFocused, sending, send, errorDialog: error.dialog };
}
