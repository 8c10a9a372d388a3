import { useEffect, useState } from 'react';
import { callStatsPrivate, savePayoutMethod } from '~/state/auth/accountCreators';
import { useAppDispatch } from '~/state/hooks';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';

/**
 * Payouts by cheque no longer exist. If the user's account still has one, this deletes it and tells her to choose
 * another payout method.
 */
export function RetiredCheque({ isHeld }: { isHeld: boolean }) {
  const dispatch = useAppDispatch();
  const [wasMet, setMet] = useState(isHeld);
  const [isRead, setRead] = useState(false);
  if (isHeld && !wasMet) setMet(true);
  useEffect(() => {
    if (!wasMet) return;
    // The private statistics also have the payout accounts, so they are loaded again.
    void dispatch(savePayoutMethod({ clearPaymentAccounts: [1] })).then(() => dispatch(callStatsPrivate()));
  }, [wasMet, dispatch]);
  return (
    <ActionModal visible={wasMet && !isRead} onClose={() => setRead(true)}>
      <DialogTitle>Cambiá tu método de pago</DialogTitle>
      <DialogMessage>
        Como deshabilitamos el método de pago vía Cheque, por favor, asegurate de seleccionar uno nuevo.
      </DialogMessage>
    </ActionModal>
  );
}
