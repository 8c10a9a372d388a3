import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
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
  const [notice, setNotice] = useState<Notice>();
  // This runs again if another link opens the page that is already open.
  useEffect(() => void dispatch(followReturn(params ?? {}, setNotice)), [dispatch, params]);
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
