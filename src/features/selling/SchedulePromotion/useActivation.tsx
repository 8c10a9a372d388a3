/*
 * Checks the chosen dates, sends the promotion and shows how it went. Dates that break a rule open
 * the error dialog and nothing is sent. After a success a dialog repeats the dates, and closing it
 * in either way leaves the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { formatFullDatetime } from '~/base/dates';
import dayjs from '~/base/dayjs';
import type { PromotionOffer } from '~/base/labels/promotions';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useAppSelector } from '~/state/hooks';
import { setPromotion } from '~/state/promotion/creators';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { LoadingOverlay } from '~/ui/layout/LoadingOverlay';
import { ClosetPromotion } from '../shared/ClosetPromotion';
import { whyNot } from './dates';

/** Activates the promotion for the seller's closet, then goes back to the list of promotions. */
export function useActivation(promotion: PromotionOffer, start: Date, end: Date) {
  const navigation = useNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const { isSending, send } = useSending();
  const [isDone, setDone] = useState(false);
  const error = useErrorDialog();
  const goBack = () => {
    setDone(false);
    navigation.goBack();
  };

  const activate = async () => {
    // Compares with the time of the press, not of the choice: a start that has passed by one
    // minute in between is refused.
    const message = whyNot(start, end);
    if (message) return error.show({ message });
    if (!user) return;
    // Without arguments `format` writes local time with its UTC offset, so the moment stays exact
    // for a reader in another time zone.
    const dates = { dateStart: dayjs(start).format(), dateEnd: dayjs(end).format() };
    const isActive = await send(
      'programar tu promoción',
      setPromotion({ ...dates, type: promotion.key, user }),
      {
        news: 'Programaste tu promoción',
        failure: { message: 'Algo salió mal.\nVuelve a intentarlo más tarde' },
      },
    );
    // After a failure this stays false, so the seller remains on the page with her dates and can
    // press again.
    setDone(isActive);
  };
  return {
    activate,
    dialogs: (
      <>
        <LoadingOverlay visible={isSending} />
        <ActionModal visible={isDone} onClose={goBack} primaryActionText="OK" onPrimaryAction={goBack}>
          <ClosetPromotion heading={'Woho!\nProgramaste:'} title={promotion.title}>
            {`Fecha inicio: ${formatFullDatetime(start)}\nFecha fin: ${formatFullDatetime(end)}`}
          </ClosetPromotion>
        </ActionModal>
        {error.dialog}
      </>
    ),
  };
}
