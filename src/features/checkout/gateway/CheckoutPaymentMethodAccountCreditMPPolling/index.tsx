/*
 * Waits for the result of a payment after the buyer's return, behind a loader. `followReturn` does
 * the checking and answers in two ways: it sets a notice, which one of the two dialogs shows, or
 * it reports the purchase as paid. A paid purchase is kept in state until the page is in view, and
 * only then does the last page open.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useInView, useStillInView } from '~/platform/inView';
import { useAppDispatch } from '~/state/hooks';
import { showNews } from '~/state/settings/slice';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { followReturn, type Notice } from './followReturn';

/** The gateway's link opens this page when the buyer returns to the app. */
export default function CheckoutPaymentMethodAccountCreditMPPolling() {
  useHeader({ title: 'Procesando pago' });
  const { params } = useParams<'CheckoutPaymentMethodAccountCreditMPPolling'>();
  const dispatch = useAppDispatch();
  // This is a function and not a value, because `onPaid` may run long after the effect began and
  // has to know where the buyer is at that moment.
  const isStillInView = useStillInView();
  const [notice, setNotice] = useState<Notice>();
  const [paid, setPaid] = useState<number>();
  // This runs again if another link opens the page that is already open.
  useEffect(() => {
    const onPaid = (groupId: number) => {
      setPaid(groupId);
      if (!isStillInView()) dispatch(showNews(`Pagaste tu compra ${groupId}.`));
    };
    // Without params the empty object has no `order`, so `followReturn` ends at once with its
    // `unknown` notice. It calls `tell` with undefined to close a dialog, which clears the state
    // here.
    void dispatch(followReturn(params ?? {}, { tell: setNotice, onPaid }));
  }, [dispatch, params, isStillInView]);
  // If the buyer has left the page, its result waits until she comes back.
  const result = useInView() ? paid : undefined;
  // Opening the page is left to an effect of its own: if the payment is decided while the buyer is
  // elsewhere, `result` stays undefined, and it changes to the id when she returns, which runs
  // this.
  useEffect(() => {
    if (result) openNew('CheckoutPaymentMethodAccountCreditMP', { orderId: String(result) });
  }, [result]);
  // `isError` picks the dialog, so at most one is visible. Both close through the notice's own
  // `close`, which also decides where the buyer goes next.
  return (
    <>
      <Loader color={ThemeColors.black} />
      <ErrorModal
        visible={!!notice?.isError}
        title="Oops"
        message={notice?.message}
        onClose={notice?.close}
      />
      <ActionModal
        visible={!!notice && !notice.isError}
        onClose={notice?.close}
        primaryActionText="OK"
        onPrimaryAction={notice?.close}
      >
        <ZofMediumText fontSize={16} style={styles.title}>
          Hey!
        </ZofMediumText>
        <ZofMediumText style={styles.centered}>{notice?.message}</ZofMediumText>
      </ActionModal>
    </>
  );
}

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  title: { marginBottom: 8, textAlign: 'center', color: ThemeColors.zofRed },
});
