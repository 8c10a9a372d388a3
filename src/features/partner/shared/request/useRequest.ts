import { useStore } from 'react-redux';
import type { PartnerSide } from '~/base/records/partner';
import { hasRole, type PartnerRole } from '~/base/roles';
import { useSending } from '~/blocks/sending/useSending';
import { useReplace } from '~/navigation/useReplace';
import { useInView } from '~/platform/inView';
import { userDetails } from '~/state/auth/accountCreators';
import type { AnyRequest } from '~/state/core/request';
import { useAppSelector } from '~/state/hooks';
import type { AppState, AppStore } from '~/state/store';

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
 * Keeps what the user has filled in of her request to join the programme on this side, and sends it. It also tells
 * whether she has joined already.
 */
export function useRequest<Form extends object>(side: PartnerSide, empty: Form) {
  const { waiting, admitted } = roles[side];
  const { dispatch, getState } = useStore() as AppStore;
  const replaceWith = useReplace();
  const isInView = useInView();
  const isSent = useAppSelector(({ auth }) => hasRole(auth.userDetails, waiting));
  const isAdmitted = ({ auth }: AppState) => hasRole(auth.userDetails, ...admitted);
  const isMember = useAppSelector(isAdmitted);
  const { typed, change, send, isSending } = useSending(`request of a ${side}`, empty);

  const submit = async (request: AnyRequest) => {
    const isDone = await send('enviar tu solicitud', request, {
      onDone: () => replaceWith('ResellerFinishScreen', { isSupplier: side === 'supplier' }),
      news: 'Recibimos tu solicitud',
      // If she turns out to be a member already, the page tells her that instead.
      failure: () => (isAdmitted(getState()) ? { isFinal: true, show: () => undefined } : undefined),
    });
    // If she comes back to this page, it tells her because of her new role.
    if (isDone) void dispatch(userDetails());
  };
  const openPanel = () =>
    side === 'supplier'
      ? replaceWith('SupplierPanelScreen', { backToHome: true })
      : replaceWith('ZarEduExternalRouterScreen');
  const isIdle = isInView && !isSending;
  return {
    typed,
    change,
    isSent: isSent && isIdle,
    isMember: isMember && isIdle,
    openPanel,
    isSending,
    submit,
  };
}
export type RequestState<Form extends object = object> = ReturnType<typeof useRequest<Form>>;
