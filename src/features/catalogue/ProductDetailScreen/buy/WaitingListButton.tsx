/*
 * Lets a user join the waiting list of a reserved product. A press passes the auth guard and
 * reaches `wait`, which sends the request; success opens a dialog, and failure is told with the
 * texts in `failed`. Whether she is waiting already is read from the product and not from
 * `isDone`, so closing the dialog doesn't free the button.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { isSignedIn } from '~/state/auth/selectors';
import { useAppSelector } from '~/state/hooks';
import { addToWaitingList } from '~/state/product/creators';
import type { AppStore } from '~/state/store';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { useSending } from '~/blocks/sending/useSending';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { styles } from './styles';

const failed = { title: 'Ups!\nHubo un error en la operación', message: 'Volvé a intentarlo!' };

/** Puts the user on the waiting list of a reserved product. She is notified when it is for sale again. */
export function WaitingListButton({ product }: { product: ProductRecord }) {
  // Lets `wait` read `auth` at the moment it runs, not as it was at the last render.
  const { getState } = useStore() as AppStore;
  const { validateWithCallback } = useAuthGuard();
  const { isSending, send } = useSending();
  const [isDone, setIsDone] = useState(false);
  const waiting = product.waiting_on_reservation_drop;
  // A product without a list gives `undefined`, which counts as not waiting.
  const isWaiting = useAppSelector(
    (state) => isSignedIn(state) && waiting?.some(({ id }) => id === state.auth.user),
  );

  const wait = () => {
    const { auth } = getState();
    // Without a user there is no id to put on the list, so nothing is sent.
    if (auth.user === null) return;
    void send('anotarte para este producto', addToWaitingList(product.id, auth.user, auth, product), {
      onDone: () => setIsDone(true),
      failure: failed,
    });
  };
  return (
    <>
      <PrimaryButton
        text={isWaiting ? 'TE AVISAMOS SI SE LIBERA' : 'AVISARME SI SE LIBERA'}
        icon="shopbag"
        loading={isSending}
        disabled={isWaiting}
        onPress={() => validateWithCallback(wait)}
        style={[styles.button, styles.twoThirds]}
        textStyle={styles.longText}
      />
      <ErrorModal
        visible={isDone}
        onClose={() => setIsDone(false)}
        title={'Listo!\nTe avisamos si vuelve a\nestar disponible'}
        message="Estate atenta!"
      />
    </>
  );
}
