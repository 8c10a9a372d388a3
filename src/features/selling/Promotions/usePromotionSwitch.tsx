import { useState } from 'react';
import { formatFullDatetime, getOffsetDate } from '~/base/dates';
import type { PromotionOffer, PromotionType } from '~/base/labels/promotions';
import type { PromotionRecord } from '~/base/records/promotion';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { removePromotion } from '~/state/promotion/creators';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { LoadingOverlay } from '~/ui/layout/LoadingOverlay';
import { ClosetPromotion } from '../shared/ClosetPromotion';

const messages = {
  taken: 'Solo puede haber una promoción\nactiva por vez',
  running: 'No se pueden desactivar\npromociones ya activas',
  failed: 'Hubo un error desactivando\nla promoción. Vuelve a intentarlo\nmás tarde',
};

/**
 * After this time, in milliseconds, the page `SchedulePromotion` covers the switch, so that nobody sees it move
 * back.
 */
const UNSEEN = 500;

/**
 * Switches a promotion on or off. The switch moves at once, and moves back if the change isn't allowed or the
 * seller cancels it. `reload` loads the promotion again, if it may not have been cancelled.
 */
export function usePromotionSwitch(promotion: PromotionRecord | null, reload: () => void) {
  const [wish, setWish] = useState<{ key: PromotionType; on: boolean }>();
  const [cancelled, setCancelled] = useState<PromotionOffer>();
  const { isSending, send } = useSending();
  const turnBack = () => setWish(undefined);
  const error = useErrorDialog(turnBack);

  const turnOn = (offer: PromotionOffer) => {
    if (promotion) return error.show({ message: messages.taken });
    navigate('SchedulePromotion', { promotion: offer });
    setTimeout(turnBack, UNSEEN);
  };
  const turnOff = (offer: PromotionOffer) => {
    const [start, end] = [getOffsetDate(promotion?.date_start), getOffsetDate(promotion?.date_end)];
    if (!start || !end) return;
    const isRunning = start.isBefore(new Date()) && end.isAfter(new Date());
    if (isRunning) error.show({ message: messages.running });
    else setCancelled(offer);
  };
  const keep = () => {
    setCancelled(undefined);
    turnBack();
  };
  const cancel = async () => {
    keep();
    if (!promotion?.id) return;
    const isDone = await send('cancelar tu promoción', removePromotion(promotion.id), {
      news: 'Cancelaste tu promoción',
      failure: { message: messages.failed },
    });
    // Nobody may know whether it was cancelled.
    if (!isDone) reload();
  };

  return {
    wish,
    change: (offer: PromotionOffer, on: boolean) => {
      setWish({ key: offer.key, on });
      if (on) turnOn(offer);
      else turnOff(offer);
    },
    dialogs: (
      <>
        <ActionModal
          visible={!!cancelled}
          onClose={keep}
          primaryActionText="SI!"
          onPrimaryAction={cancel}
          closeText="Cancelar"
        >
          <ClosetPromotion heading="Estás cancelando:" title={cancelled?.title}>
            {`Fecha inicio: ${formatFullDatetime(promotion?.date_start)}\nEstás segura?`}
          </ClosetPromotion>
        </ActionModal>
        <LoadingOverlay visible={isSending} />
        {error.dialog}
      </>
    ),
  };
}
