import { hasRole } from '~/base/roles';
import { useAppSelector } from '~/state/hooks';

/** What kind of seller publishes. She can be both, and while nobody knows she is neither. */
export function useSeller(): { isShowroom: boolean; isReseller: boolean } {
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const partner = useAppSelector(({ auth }) => auth.userDetails?.partner);
  return {
    isShowroom: hasRole(stats, 'ROLE_SHOWROOM'),
    isReseller: hasRole(stats, 'ROLE_RESELLER') && partner?.active_program !== false,
  };
}
