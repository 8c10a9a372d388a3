import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { PartnerSide } from '~/base/records/partner';
import { hasRole, type PartnerRole } from '~/base/roles';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useReplace } from '~/navigation/useReplace';
import { userDetails } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/** The role of who has asked, and those of who has come further: the server takes no other request of hers. */
const roles: Record<PartnerSide, { waiting: PartnerRole; admitted: PartnerRole[] }> = {
  supplier: { waiting: 'ROLE_SUPPLIER_PENDING', admitted: ['ROLE_SUPPLIER'] },
  reseller: {
    waiting: 'ROLE_RESELLER_PENDING',
    admitted: ['ROLE_RESELLER_PENDING_EVALUATION', 'ROLE_RESELLER_PENDING_MATCH', 'ROLE_RESELLER'],
  },
};

/** Asking to be part of the programme, on one of its sides. */
export function useRequest(side: PartnerSide) {
  const { waiting, admitted } = roles[side];
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const replaceWith = useReplace();
  const isFocused = useIsFocused();
  const isSent = useAppSelector(({ auth }) => hasRole(auth.userDetails, waiting));
  const isMember = useAppSelector(({ auth }) => hasRole(auth.userDetails, ...admitted));
  const [sending, setSending] = useState(false);
  const error = useErrorDialog();

  const send = async (request: Request) => {
    setSending(true);
    const last = await dispatch(request);
    setSending(false);
    // Who turns out to be a member reads that instead.
    if (isFailure(last)) return error.tell(last);
    // Who reads something else meanwhile is told when she comes back.
    if (!navigation.isFocused()) return void dispatch(userDetails());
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
