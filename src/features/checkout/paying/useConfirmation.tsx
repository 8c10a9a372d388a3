import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { takesMoney } from '~/base/purchase/payment';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useBack } from '~/platform/back';
import { useStillInView } from '~/platform/inView';
import { failedElsewhere, isBusy } from '~/state/checkout/paymentCreators';
import { selectApplied } from '~/state/checkout/selectors';
import { showNews } from '~/state/settings/slice';
import type { AppStore } from '~/state/store';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { ZofText } from '~/ui/text';
import { nextOf } from './goOn';
import { pay, type Refused } from './pay';
import { whyRefused } from './reasons';
import { leaveToPurchase, leaveToPurchases } from './startAgain';

interface PaymentPage {
  title: string;
  /** Shown instead of `title` while the payment runs. */
  payingTitle?: string;
  /** Called by the back arrow and the back key instead of going back one page. */
  back?: () => void;
  /** Whether the user can go back by swiping. By default she can, unless `back` is given. */
  swipe?: boolean;
  /**
   * Called when the buyer has read that the server has refused the payment. Without `onRefused` she stays on the page and
   * can try again.
   */
  onRefused?: () => void;
}

/** `how` is what the request says about the way to pay, `methodKey` the marketing services' name for it, or "". */
type Confirm = (how: Partial<ConfirmOrderRequest>, methodKey: string) => Promise<void>;

const failure = {
  title: 'Error',
  message: 'Hubo un error confirmando la compra, vuelve a intentarlo.',
  extra: (
    <ZofText fontSize={14} style={{ textAlign: 'center' }}>
      Si el error persiste por favor contáctanos.
    </ZofText>
  ),
};

/** What the buyer reads elsewhere. */
const unpaid = (groupId: number) => ({
  title: 'Tu pago no se hizo',
  message: `Tu compra ${groupId} quedó sin pagar. Si la seguís queriendo, volvé a intentarlo.`,
});
const unsure = (groupId: number) => ({
  title: 'No sabemos si se hizo tu pago',
  message: `Antes de volver a pagar, fijate cómo está tu compra ${groupId}.`,
});

/**
 * For every page that pays a purchase. It sets the header of the page and returns `confirm`, which pays. Until the result
 * is known, the user can't go back. If a link or a notification has taken her away meanwhile, she is told in a word: her
 * new page stays as it is.
 */
export function useConfirmation(
  groupId: number,
  { title, payingTitle = title, back, swipe, onRefused }: PaymentPage,
) {
  const { dispatch, getState } = useStore() as AppStore;
  const isStillInView = useStillInView();
  const [isPaying, setPaying] = useState(false);
  const [isWaiting, setWaiting] = useState(false);
  /** What to do when the buyer has closed the error dialog. */
  const lead = useRef<() => void>(undefined);
  const { tell, dialog } = useErrorDialog(() => lead.current?.());
  useHeader({ title: isPaying ? payingTitle : title, back: isPaying ? null : back, swipe });
  useBack(() => (isPaying ? undefined : back?.()), isPaying || !!back);

  const goOn = async (purchase: OrderGroupRecord, body: ConfirmOrderRequest) => {
    const next = await dispatch(nextOf(purchase, body));
    if (!next) return;
    if (isStillInView()) next.open();
    else dispatch(showNews(next.word));
  };
  const fail = (...[last, texts, onRead]: [...Parameters<typeof tell>, onRead?: () => void]) => {
    lead.current = onRead;
    tell(last, texts);
  };
  const explain = async ({ reason, last }: Refused) => {
    const why = reason ?? (isStillInView() ? await dispatch(whyRefused(groupId)) : undefined);
    if (isStillInView()) fail(last, why ?? failure, why ? why.lead : onRefused);
    else dispatch(failedElsewhere({ groupId, ...unpaid(groupId), ...why }));
  };
  /** The server may still be working on the payment, so "unpaid" doesn't mean that it has refused it. */
  const leave = (paidId: number, canBeRead: boolean, isCharged: boolean) => {
    if (!isStillInView()) dispatch(failedElsewhere({ groupId: paidId, ...unsure(paidId) }));
    else if (!canBeRead) dispatch(leaveToPurchases(isCharged));
    else if (isCharged) dispatch(leaveToPurchase(paidId));
    else fail(undefined, failure);
  };

  const confirm: Confirm = async (chosen, methodKey) => {
    // The buyer has pressed the button twice.
    if (isPaying || isBusy(groupId)) return;
    const { refunds, credit } = selectApplied(getState(), groupId);
    const body = { useRefunds: refunds > 0, useCredit: credit > 0, ...chosen };
    setPaying(true);
    const paid = await dispatch(pay(groupId, body, methodKey, () => setWaiting(true)));
    setWaiting(false);
    if (paid.is === 'accepted') await goOn(paid.purchase, body);
    else if (paid.is === 'refused') await explain(paid);
    else if (paid.is !== 'dropped') leave(paid.groupId, paid.is === 'unanswered', takesMoney(body));
    setPaying(false);
  };
  return {
    confirm,
    isPaying,
    dialog: (
      <>
        {dialog}
        <WaitingDialog visible={isWaiting} />
      </>
    ),
  };
}

/** Says what the buyer waits for while the answer to her payment is missing. */
const WaitingDialog = ({ visible }: { visible: boolean }) => (
  <DialogModal visible={visible} noClose hidePrimaryAction hideSecondaryAction>
    <DialogTitle>Estamos verificando tu pago</DialogTitle>
    <DialogMessage>
      Todavía no nos llegó la respuesta. Puede tardar unos segundos: no vuelvas a pagar.
    </DialogMessage>
    <View style={styles.spinner}>
      <Loader />
    </View>
  </DialogModal>
);

const styles = StyleSheet.create({ spinner: { height: 60 } });
