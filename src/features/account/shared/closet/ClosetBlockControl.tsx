/*
 * Shows whether a closet is blocked and lets the user change that after a confirmation. Pressing
 * the row stores one of two questions, `block` or `unblock`, and a stored question is what makes
 * the dialog visible. Confirming closes the dialog and passes the change from
 * `useClosetBlockState` to `send`, along with words for what was attempted. The row itself follows
 * `blocked`, which changes only once the request has succeeded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import { useSending } from '~/blocks/sending/useSending';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage } from '~/ui/dialogs/texts';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useClosetBlockState } from './useClosetBlockState';

/**
 * Has the same fields as `unblock`, and TypeScript widens `wanted` to boolean, so the state typed
 * by this object can hold either of them. `wanted` is the state that the closet should have
 * afterwards.
 */
const block = {
  wish: 'bloquear a este usuario',
  wanted: true,
  title: 'Bloquear usuario',
  message:
    'Si bloqueas a este usuario no va a poder interactuar con tu vestidor, no va a poder comprar, ofertar o comentar. \n\n¿Estás seguro de bloquear al usuario?',
};
const unblock = {
  wish: 'desbloquear a este usuario',
  wanted: false,
  title: 'Desbloquear usuario',
  message:
    'Si desbloqueas a este usuario va a poder interactuar con tu vestidor, va a poder comprar, ofertar y comentar. \n\n¿Estás seguro de desbloquear al usuario?',
};

/** Blocks the owner of this closet, so that she can't buy from the user or write to her, or unblocks her. */
export function ClosetBlockControl({ closetId }: { closetId: Id }) {
  const { blocked, change } = useClosetBlockState(closetId);
  // Undefined means that the dialog is closed. The whole question is kept, not just a flag, so
  // that its text and its action stay together while `blocked` changes.
  const [question, setQuestion] = useState<typeof block>();
  const { send } = useSending();
  const close = () => setQuestion(undefined);
  const confirm = () => {
    // Closing first doesn't lose the question: `question` is still the value from this render, and
    // the new state shows only in the next one.
    close();
    // Do what the dialog asked. `blocked` may have changed since it opened.
    if (question) void send(question.wish, change(question.wanted));
  };
  return (
    <>
      <Press hitSlop={14} onPress={() => setQuestion(blocked ? unblock : block)} style={styles.row}>
        {blocked && (
          <View style={styles.chip}>
            <ZofText fontSize={11}>Bloqueado</ZofText>
          </View>
        )}
        <ZofText fontSize={13}>{blocked ? 'Desbloquear' : 'Bloquear'}</ZofText>
        <Picture name="chevron-right" size={16} />
      </Press>
      <ActionModal
        visible={!!question}
        onClose={close}
        row
        closeText="Cancelar"
        primaryActionText="Confirmar"
        onPrimaryAction={confirm}
      >
        <ZofBoldText fontSize={18} accessibilityRole="header" style={styles.title}>
          {question?.title}
        </ZofBoldText>
        <DialogMessage fontSize={14}>{question?.message}</DialogMessage>
      </ActionModal>
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  chip: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: ThemeColors.mediumGray,
  },
  title: { textAlign: 'center', color: ThemeColors.zofRed },
});
