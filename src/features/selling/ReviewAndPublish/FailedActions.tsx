/*
 * Offers two links under the send button after a failed upload: one opens the photo step for
 * another product and leaves the failed one as it is, the other asks before it drops the product.
 * Only the dialog's leave button dispatches `dropFailed`; staying just closes the dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { dropFailed } from '~/state/sell/creators';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { LeaveModal } from '~/ui/dialogs/LeaveModal';

/** What a seller can do with a product that failed to be published, besides sending it again. */
export function FailedActions({ draftKey }: { draftKey: number }) {
  const dispatch = useAppDispatch();
  const [isDropping, setDropping] = useState(false);
  const close = () => setDropping(false);
  return (
    <View style={styles.row}>
      <UnderlinedLinkButton text="Publicar otro producto" onPress={() => navigate('ImageSelection')} />
      <UnderlinedLinkButton text="Descartar este" onPress={() => setDropping(true)} />
      <LeaveModal
        visible={isDropping}
        title="Querés descartar este producto?"
        message="Se pierden las fotos y todo lo que cargaste."
        stayText="NO, LO QUIERO PUBLICAR"
        leaveText="Descartar"
        onStay={close}
        onLeave={() => {
          // Closes the dialog first, because the page renders these links only while there is a
          // failed upload to act on.
          close();
          dispatch(dropFailed(draftKey));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 30, marginBottom: 10 },
});
