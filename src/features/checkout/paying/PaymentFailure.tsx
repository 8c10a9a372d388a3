import { useUnanswered } from '~/blocks/orders/unanswered';
import { openNew } from '~/navigation/navigation';
import { failedElsewhere } from '~/state/checkout/paymentCreators';
import type { FailedElsewhere } from '~/state/checkout/paymentFamilies';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { leaveToPurchase } from './startAgain';

/**
 * Tells the buyer that her payment has failed, if a link or a notification had taken her away from it, and leads her
 * back.
 */
export default function PaymentFailure() {
  const failed = useAppSelector(({ checkout }) => checkout.failedElsewhere);
  return failed && <Failure {...failed} />;
}

function Failure({ groupId, title, message, lead }: FailedElsewhere) {
  const dispatch = useAppDispatch();
  const close = () => void dispatch(failedElsewhere(null));
  // If the answer comes while she reads, a short message tells it, and this is wrong.
  const { isUnanswered } = useUnanswered(groupId, close);
  const goOn = () => {
    close();
    if (isUnanswered) dispatch(leaveToPurchase(groupId));
    else if (lead) lead();
    else openNew('CheckoutPaymentMethod', { groupId });
  };
  return (
    <DialogModal
      visible
      onClose={close}
      primaryActionText={isUnanswered ? 'VER MI COMPRA' : lead ? 'SEGUIR' : 'VOLVER A INTENTAR'}
      onPrimaryAction={goOn}
      secondaryActionText="Ahora no"
      onSecondaryAction={close}
    >
      <DialogTitle>{title}</DialogTitle>
      <DialogMessage>{message}</DialogMessage>
    </DialogModal>
  );
}
