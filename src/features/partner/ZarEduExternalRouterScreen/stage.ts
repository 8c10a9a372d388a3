import { hasPartnerRole, hasRole, type UserRole } from '~/base/roles';
import type { PartnerRoutes } from '~/navigation/partner';
import type { NextPage } from '~/navigation/routes';
import { onList } from '../shared/resellerPanel';

/**
 * The page for a member with these roles. A member who is both a supplier and a reseller gets the page for
 * resellers.
 */
export function stageOf(roles: readonly string[], backToHome?: boolean): NextPage<keyof PartnerRoutes> {
  const is = (...wanted: UserRole[]) => hasRole({ roles }, ...wanted);
  if (!hasPartnerRole(roles)) return { page: 'ResellerHowTo', params: undefined };
  if (is('ROLE_RESELLER', 'ROLE_RESELLER_PENDING_MATCH')) {
    return { page: 'ResellerPanelScreen', params: { backToHome, ...onList('initActive') } };
  }
  if (is('ROLE_RESELLER_PENDING', 'ROLE_RESELLER_PENDING_EVALUATION')) {
    return {
      page: 'ResellerTrainingScreen',
      params: { evaluation: is('ROLE_RESELLER_PENDING_EVALUATION') },
    };
  }
  return {
    page: 'SupplierPanelScreen',
    params: { backToHome, initActive: true, initFinished: false },
  };
}
