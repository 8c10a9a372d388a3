import { useAppSelector } from '~/state/hooks';

/** How many agreements the reseller has, by what they wait for. */
export function useCounts() {
  const totals = useAppSelector(({ partner }) => partner.relationsTotal);
  const count = (total = 0) => Math.max(0, total);
  return {
    pending: count(totals.pendingRelations),
    unsigned: count(totals.pendingContract),
    active: count(totals.activeRelations),
  };
}
