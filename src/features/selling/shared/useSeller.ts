import { hasRole } from '~/base/roles';
import { useAppSelector } from '~/state/hooks';

/** Whether the user is a showroom, a reseller, or both. Both are false until her account is loaded. */
export function useSeller(): { isShowroom: boolean; isReseller: boolean } {
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const partner = useAppSelector(({ auth }) => auth.userDetails?.partner);
  return {
    isShowroom: hasRole(stats, 'ROLE_SHOWROOM'),
    isReseller: hasRole(stats, 'ROLE_RESELLER') && partner?.active_program !== false,
  };
}
