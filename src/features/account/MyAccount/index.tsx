/*
 * Loads the private stats and the totals on a visit and hands both to Balance once they are known.
 * Ready receives the state of the request together with that answer. The dialog about the credit
 * states opens from the header and from Balance through the same callback.
 */
import { useCallback, useState } from 'react';
import { useLoadOnVisit } from '~/blocks/useLoadOnVisit';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { getFinancialTotals } from '~/state/myAccount/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { Balance } from './Balance';
import { CreditStatesInfoModal } from './CreditStatesInfoModal';

/** The credit in the user's account, which she can withdraw here. */
export default function MyAccount() {
  const [isExplained, setExplained] = useState(false);
  // Stable between renders, because the memoised header button depends on it.
  const explain = useCallback(() => setExplained(true), []);
  useHeader({
    title: 'Mi cuenta',
    right: useCallback(() => <TipHeaderButton onPress={explain} />, [explain]),
  });
  const dispatch = useAppDispatch();
  const totals = useAppSelector(({ myAccount }) => myAccount.financialTotals);
  const stats = useAppSelector(({ auth }) => auth.statsPrivate);
  const asked = useLoadOnVisit(async () => {
    // Stats already in the store aren't asked for again. If loading them fails, that failure is
    // the result and the totals aren't requested.
    const last = stats ? undefined : await dispatch(callStatsPrivate());
    return last && isFailure(last) ? last : dispatch(getFinancialTotals());
  });

  // The totals are in the store before they are loaded, with `total` undefined. A comparison is
  // needed because a balance of 0 is a known answer.
  const isKnown = totals.total !== undefined && stats;
  return (
    <ScreenSafeArea>
      <Ready of={{ ...asked, answer: isKnown ? { totals, stats } : undefined }}>
        {(money) => <Balance {...money} onExplain={explain} />}
      </Ready>
      <CreditStatesInfoModal visible={isExplained} onClose={() => setExplained(false)} />
    </ScreenSafeArea>
  );
}
