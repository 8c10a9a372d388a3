/*
 * Turns the holiday mode on or off after a confirmation. The switch sets `asked`, which picks the
 * entry of `changes` that gives the dialog its texts and `confirm` its action. The outcome, good
 * or bad, goes into `result` and is shown in a second modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasRole } from '~/base/roles';
import { sleep } from '~/base/sleep';
import { useSending } from '~/blocks/sending/useSending';
import { disableHolidays, setHolidays } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { HeartInfoModal } from '~/ui/dialogs/HeartInfoModal';
import { DialogMessage } from '~/ui/dialogs/texts';
import { Loader } from '~/ui/layout/Loader';
import { SwitchRow } from './SwitchRow';

/**
 * The keys name the change, not the present state: a user who is away gets `resume`. `ask` holds
 * the action creator itself, so nothing is created before she confirms.
 */
const changes = {
  pause: {
    ask: setHolidays,
    title: 'Estás pausando todos tus productos a la venta.',
    message: 'Tené en cuenta que las ventas pendientes tenés que enviarlas de todos modos. Estás segura?',
    confirmText: 'Si! Me voy de vacaciones!',
    done: 'Modo vacaciones activado!',
  },
  resume: {
    ask: disableHolidays,
    title: 'Estás activando nuevamente tus productos',
    message: 'Tus productos estarán nuevamente activos',
    confirmText: 'OK, ACTIVAR',
    done: 'Modo vacaciones desactivado!',
  },
};

/** Pauses all products of the user while she is on holiday, and activates them again. */
export function VacationSwitch() {
  const dispatch = useAppDispatch();
  const isAway = useAppSelector(({ auth }) => hasRole(auth.userDetails, 'ROLE_VACATION'));
  /** The change that the dialog asks about. The switch shows it already. */
  const [asked, setAsked] = useState<keyof typeof changes>();
  const { isSending, send } = useSending();
  const [result, setResult] = useState<string>();
  // While nothing is asked, the `pause` texts fill the hidden dialog. What remains in `texts` is
  // spread into `ConfirmModal`, so a new key in `changes` reaches it as a prop unless it is taken
  // out here.
  const { ask, done, message, ...texts } = changes[asked ?? 'pause'];

  // An answer after 300 ms is held until 2000 ms, while one after 3 seconds passes at once. Only
  // the result of the dispatch is handed to `send`.
  const confirm = async () => {
    // Show the spinner for at least two seconds, so that the user sees that something happens.
    const change = Promise.all([dispatch(ask()), sleep(2000)]).then(([last]) => last);
    await send('cambiar el modo vacaciones', change, {
      onDone: () => setResult(done),
      news: done,
      failure: { message: 'Hubo un error', show: (texts) => setResult(texts.message) },
    });
    // Reached after success and failure alike. The switch then follows the role again: if `resume`
    // failed, it goes back to on.
    setAsked(undefined);
  };
  return (
    <>
      <SwitchRow
        text="Modo Vacaciones"
        value={asked ? asked === 'pause' : isAway}
        onSwitch={() => setAsked(isAway ? 'resume' : 'pause')}
      />
      <ConfirmModal
        {...texts}
        visible={!!asked}
        message={
          isSending ? (
            <View style={styles.loader}>
              <Loader />
            </View>
          ) : (
            message
          )
        }
        confirmButton={!isSending}
        hideSecondary={isSending}
        cancelText="Cancelar"
        onConfirm={confirm}
        onCancel={() => !isSending && setAsked(undefined)}
      />
      <HeartInfoModal visible={!!result} onClose={() => setResult(undefined)}>
        <DialogMessage>{result}</DialogMessage>
      </HeartInfoModal>
    </>
  );
}

const styles = StyleSheet.create({ loader: { height: 90 } });
