import { useAppSelector } from '~/state/hooks';

/** How many agreements the reseller has in each state. Undefined until the numbers are loaded. */
export function useCounts() {
  const isKnown = useAppSelector(({ partner }) => partner.partner !== null);
  const totals = useAppSelector(({ partner }) => partner.relationsTotal);
  if (!isKnown) return undefined;
  const count = (total = 0) => Math.max(0, total);
  return {
    pending: count(totals.pendingRelations),
    unsigned: count(totals.pendingContract),
    active: count(totals.activeRelations),
  };
}
