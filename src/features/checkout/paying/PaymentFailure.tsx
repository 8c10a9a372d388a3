import { openNew } from '~/navigation/navigation';
import { failedElsewhere } from '~/state/checkout/paymentCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { leaveToPurchase } from './startAgain';

/**
 * Tells the buyer that her payment has failed, if a link or a notification had taken her away from it, and leads her
 * back.
 */
export default function PaymentFailure() {
  const dispatch = useAppDispatch();
  const failed = useAppSelector(({ checkout }) => checkout.failedElsewhere);
  if (!failed) return null;
  const { groupId, isUnsure } = failed;
  const close = () => dispatch(failedElsewhere(null));
  const goOn = () => {
    close();
    if (isUnsure) dispatch(leaveToPurchase(groupId));
    else openNew('CheckoutPaymentMethod', { groupId });
  };
  return (
    <DialogModal
      visible
      onClose={close}
      primaryActionText={isUnsure ? 'VER MI COMPRA' : 'VOLVER A INTENTAR'}
      onPrimaryAction={goOn}
      secondaryActionText="Ahora no"
      onSecondaryAction={close}
    >
      <DialogTitle>{isUnsure ? 'No sabemos si se hizo tu pago' : 'Tu pago no se hizo'}</DialogTitle>
      <DialogMessage>
        {isUnsure
          ? `Antes de volver a pagar, fijate cómo está tu compra ${groupId}.`
          : `Tu compra ${groupId} quedó sin pagar. Si la seguís queriendo, volvé a intentarlo.`}
      </DialogMessage>
    </DialogModal>
  );
}
