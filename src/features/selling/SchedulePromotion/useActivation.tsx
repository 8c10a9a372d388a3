import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { formatFullDatetime } from '~/base/dates';
import dayjs from '~/base/dayjs';
import type { PromotionOffer } from '~/base/labels/promotions';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { setPromotion } from '~/state/promotion/creators';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { LoadingOverlay } from '~/ui/layout/LoadingOverlay';
import { ClosetPromotion } from '../shared/ClosetPromotion';
import { whyNot } from './dates';

/** Activates the promotion for the seller's closet, then goes back to the list of promotions. */
export function useActivation(promotion: PromotionOffer, start: Date, end: Date) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const [progress, setProgress] = useState<'sending' | 'done'>();
  const error = useErrorDialog();
  const goBack = () => {
    setProgress(undefined);
    navigation.goBack();
  };

  const activate = async () => {
    const message = whyNot(start, end);
    if (message) return error.show({ message });
    if (!user) return;
    setProgress('sending');
    const dates = { dateStart: dayjs(start).format(), dateEnd: dayjs(end).format() };
    const last = await dispatch(setPromotion({ ...dates, type: promotion.key, user }));
    setProgress(isFailure(last) ? undefined : 'done');
    if (isFailure(last)) error.tell(last, { message: 'Algo salió mal.\nVuelve a intentarlo más tarde' });
  };
  return {
    activate,
    dialogs: (
      <>
        <LoadingOverlay visible={progress === 'sending'} />
        <ActionModal
          visible={progress === 'done'}
          onClose={goBack}
          primaryActionText="OK"
          onPrimaryAction={goBack}
        >
          <ClosetPromotion heading={'Woho!\nProgramaste:'} title={promotion.title}>
            {`Fecha inicio: ${formatFullDatetime(start)}\nFecha fin: ${formatFullDatetime(end)}`}
          </ClosetPromotion>
        </ActionModal>
        {error.dialog}
      </>
    ),
  };
}
