/*
 * Stands behind the browser tab of the gateway and takes over when that tab closes.
 * `useGatewayTab` opens the tab and drives what is seen: a notice while it is open, a loader while
 * the payment is looked up, and a dialog if the buyer came back without paying. Both the notice
 * and the dialog lead to her purchases through `leave`.
 */
import { waysToPay } from '~/base/waysToPay';
import { openMyPurchases } from '~/features/checkout/paying/openMyPurchases';
import { useBack } from '~/platform/back';
import { useBoughtGroup } from '~/features/checkout/lastPages/useBoughtGroup';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { PageNotice } from '~/ui/layout/PageNotice';
import { ThemeColors } from '~/ui/theme';
import { useGatewayTab } from './useGatewayTab';

/** The page under the browser tab in which the buyer pays on the gateway's page. */
export default function CheckoutPaymentMethodAccountCreditMPWebView() {
  const { groupId, uri, payMethod } = useParams<'CheckoutPaymentMethodAccountCreditMPWebView'>();
  useHeader({ title: waysToPay[payMethod].name, back: null });
  // The handler does nothing and the header gets no back action, so `leave` is the way out that
  // this page itself offers.
  useBack(() => undefined);
  const group = useBoughtGroup(groupId);
  // `isOpen` starts as true and turns false when the tab closes or fails to open. The payment is
  // looked up 1000 ms later if the page is in view, and `isStranded` can only follow after that.
  const { isOpen, isStranded } = useGatewayTab(uri, groupId);
  const dispatch = useAppDispatch();
  // The purchase may still be undefined here, and it is passed on as it is.
  const leave = () => dispatch(openMyPurchases(group));
  return (
    <>
      {isOpen ? (
        <PageNotice
          text="Tu pago está abierto en otra pestaña. Cuando termines ahí, seguimos acá."
          action="Ir a mis compras"
          onPress={leave}
        />
      ) : (
        <Loader color={ThemeColors.black} />
      )}
      <DialogModal
        visible={isStranded}
        noClose
        primaryActionText="Ok"
        onPrimaryAction={leave}
        hideSecondaryAction
      >
        <DialogTitle>Estas saliendo de Mercadopago!</DialogTitle>
        <DialogMessage>
          Si aun no completaste el pago pódes volver a intentarlo. Te vamos a redirigir a tus compras.
        </DialogMessage>
      </DialogModal>
    </>
  );
}
