import { usePages } from '~/blocks/pages/usePages';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getFinancialRecords, getFinancialTotals } from '~/state/myAccount/creators';

const PAGE = 10;

/**
 * Loads the movements, the newest first. The store calculates their balances back from the account's total, so
 * the total is loaded first.
 */
export function useMovements() {
  const dispatch = useAppDispatch();
  const movements = useAppSelector(({ myAccount }) => myAccount.financialRecords);
  const begin = async () => {
    const totals = await dispatch(getFinancialTotals());
    return isFailure(totals) ? totals : dispatch(getFinancialRecords(0, PAGE));
  };
  const pages = usePages({
    ask: (_, append) => (append ? dispatch(getFinancialRecords(movements.length, PAGE)) : begin()),
    hasMore: (last) => getFinancialRecords.done.match(last) && last.payload.records.length === PAGE,
    held: movements.length,
    size: PAGE,
  });
  return { movements, pages };
}
