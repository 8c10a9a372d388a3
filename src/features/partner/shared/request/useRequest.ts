import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { PartnerSide } from '~/base/records/partner';
import { hasRole, type PartnerRole } from '~/base/roles';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useWhileHere } from '~/blocks/useWhileHere';
import { useReplace } from '~/navigation/useReplace';
import { userDetails } from '~/state/auth/accountCreators';
import { DROPPED, isFailure } from '~/state/core/ask';
import type { AnyRequest } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/**
 * The role of a user whose request is being checked, and the roles that she can have after that. A user with any of
 * these roles can't send another request.
 */
const roles: Record<PartnerSide, { waiting: PartnerRole; admitted: PartnerRole[] }> = {
  supplier: { waiting: 'ROLE_SUPPLIER_PENDING', admitted: ['ROLE_SUPPLIER'] },
  reseller: {
    waiting: 'ROLE_RESELLER_PENDING',
    admitted: ['ROLE_RESELLER_PENDING_EVALUATION', 'ROLE_RESELLER_PENDING_MATCH', 'ROLE_RESELLER'],
  },
};

/**
 * Sends the request to join the programme on this side, and tells whether the user has joined it already. `isBegun`:
 * whether she would lose something if she left the form.
 */
export function useRequest(side: PartnerSide, isBegun: boolean) {
  const { waiting, admitted } = roles[side];
  const dispatch = useAppDispatch();
  const whileHere = useWhileHere();
  const replaceWith = useReplace();
  const isFocused = useIsFocused();
  const isSent = useAppSelector(({ auth }) => hasRole(auth.userDetails, waiting));
  const isMember = useAppSelector(({ auth }) => hasRole(auth.userDetails, ...admitted));
  const [sending, setSending] = useState(false);
  const error = useErrorDialog();
  useLeavingQuestion(isBegun && !sending && !isSent && !isMember);

  const send = async (request: AnyRequest) => {
    setSending(true);
    const last = await whileHere(dispatch(request));
    setSending(false);
    // If the user turns out to be a member already, the page tells her that instead.
    if (isFailure(last)) return error.tell(last);
    // The user has opened another page meanwhile. When she comes back, `isSent` is true, because of her new role.
    if (last === DROPPED) return void dispatch(userDetails());
    replaceWith('ResellerFinishScreen', { isSupplier: side === 'supplier' });
  };
  const openPanel = () =>
    side === 'supplier'
      ? replaceWith('SupplierPanelScreen', { backToHome: true })
      : replaceWith('ZarEduExternalRouterScreen');
  const isIdle = isFocused && !sending;
  return {
    isSent: isSent && isIdle,
    isMember: isMember && isIdle,
    openPanel,
    sending,
    send,
    errorDialog: !isMember && error.dialog,
  };
}
export type RequestState = ReturnType<typeof useRequest>;
