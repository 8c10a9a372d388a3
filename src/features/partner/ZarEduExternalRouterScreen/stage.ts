import { hasPartnerRole, hasRole, type UserRole } from '~/base/roles';
import type { PartnerRoutes } from '~/navigation/partner';
import { onList } from '../shared/resellerPanel';

interface Stage {
  page: keyof PartnerRoutes;
  params?: object;
}
const page = <Name extends keyof PartnerRoutes>(name: Name, params: PartnerRoutes[Name]): Stage => ({
  page: name,
  params,
});

/** The page for who has come so far. Who is on both sides is a reseller first. */
export function stageOf(roles: readonly string[], backToHome?: boolean): Stage {
  const is = (...wanted: UserRole[]) => hasRole({ roles }, ...wanted);
  if (!hasPartnerRole(roles)) return page('ResellerHowTo', undefined);
  if (is('ROLE_RESELLER', 'ROLE_RESELLER_PENDING_MATCH')) {
    return page('ResellerPanelScreen', { backToHome, ...onList('initActive') });
  }
  if (is('ROLE_RESELLER_PENDING', 'ROLE_RESELLER_PENDING_EVALUATION')) {
    return page('ResellerTrainingScreen', { evaluation: is('ROLE_RESELLER_PENDING_EVALUATION') });
  }
  return page('SupplierPanelScreen', { backToHome, initActive: true, initFinished: false });
}
