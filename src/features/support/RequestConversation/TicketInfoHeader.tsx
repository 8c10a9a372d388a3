/*
 * Shows the status of a ticket, its reason if one is found, and the button that marks it as
 * solved. The parent runs the request: a press calls onSolve, and isClosing comes back as a prop
 * and replaces the content with a loader.
 */
import { StyleSheet, View } from 'react-native';
import type { TicketRecord } from '~/base/records/support';
import { isOver } from '~/state/tickets/facts';
import { Loader } from '~/ui/layout/Loader';
import { Picture } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { StatusBadge } from '../shared/StatusBadge';
import { reasonOf } from '../shared/ticketLabels';
import { useTicketOptions } from '../shared/useTicketOptions';

interface TicketInfoHeaderProps {
  ticket: TicketRecord;
  /** The request that marks the ticket as solved is running. */
  isClosing: boolean;
  /**
   * The result is ignored here. Progress comes back only through isClosing.
   */
  onSolve: () => unknown;
}

export function TicketInfoHeader({ ticket, isClosing, onSolve }: TicketInfoHeaderProps) {
  const { options } = useTicketOptions();
  const reason = reasonOf(ticket, options);
  // Replacing the button too keeps the user from pressing it again during the request. The hooks
  // must stay above this return, because they have to run in every render.
  if (isClosing) {
    return (
      <View style={styles.head}>
        <Loader />
      </View>
    );
  }
  // The label and the disabled state are decided apart: new, open and pending offer to solve the
  // ticket, any other status reads "Resuelto", while isOver disables the button. A new status has
  // to fit both.
  return (
    <View style={styles.head}>
      <View style={styles.about}>
        <StatusBadge status={ticket.status} />
        {!!reason && (
          <ZofText fontSize={13} numberOfLines={2}>
            Tipo: <ZofBoldText>{reason}</ZofBoldText>
          </ZofText>
        )}
      </View>
      <ButtonPress disabled={isOver(ticket)} onPress={onSolve} style={styles.solve}>
        <Picture name="check-circle" size={22} tint={ThemeColors.zofRed} />
        <ZofText fontSize={12} style={styles.solveText}>
          {['new', 'open', 'pending'].includes(ticket.status) ? 'Marcar como resuelto' : 'Resuelto'}
        </ZofText>
      </ButtonPress>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.mediumGray,
  },
  about: { flex: 1, rowGap: 6 },
  solve: { width: 90, minHeight: 44, alignItems: 'center', justifyContent: 'center', rowGap: 4 },
  solveText: { color: ThemeColors.zofRed, textAlign: 'center' },
});
