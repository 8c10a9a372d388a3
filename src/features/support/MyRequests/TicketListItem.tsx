/*
 * Draws one support request as a card with its status, subject, details and last update. The card
 * keeps no state: the labels are worked out from the ticket and the given options in each render,
 * and a press is left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateInWords, getOffsetDate } from '~/base/dates';
import type { TicketOption, TicketRecord } from '~/base/records/support';
import { unbroken } from '~/base/texts';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { StatusBadge } from '../shared/StatusBadge';
import { orderOf, reasonOf } from '../shared/ticketLabels';

interface TicketListItemProps {
  item: TicketRecord;
  options: readonly TicketOption[];
  onPress: () => void;
}

/**
 * A line with a bold name and its value, such as "Pedido: 123". The caller checks that there is a
 * value.
 */
const Fact = ({ name, value }: { name: string; value: string }) => (
  <ZofLightText fontSize={13}>
    <ZofBoldText>{name}: </ZofBoldText>
    {value}
  </ZofLightText>
);

export function TicketListItem({ item, options, onPress }: TicketListItemProps) {
  // The options are needed to turn what the ticket holds into a readable reason. When none
  // results, the "Tipo" line is left out, and "Pedido" likewise without an order.
  const reason = reasonOf(item, options);
  const order = orderOf(item);
  // The time is read with `?.`, so an update date that gives no result leaves the time blank and
  // does not break the card.
  return (
    <Press onPress={onPress}>
      <ContentCard style={styles.card}>
        <StatusBadge status={item.status} />
        <View style={styles.facts}>
          <ZofBoldText fontSize={16}>{item.subject}</ZofBoldText>
          {!!reason && <Fact name="Tipo" value={reason} />}
          {!!order && <Fact name="Pedido" value={order} />}
          <ZofLightText fontSize={12} style={styles.date}>
            Actualizado el: {unbroken(formatDateInWords(item.updated_at))},{' '}
            {getOffsetDate(item.updated_at)?.format('HH:mm:ss')}
          </ZofLightText>
        </View>
        <Picture name="chevron-right" size={20} tint={ThemeColors.fontColorGray} />
      </ContentCard>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 14, borderRadius: 12 },
  facts: { flex: 1, rowGap: 3 },
  date: { marginTop: 7, color: ThemeColors.warmGray },
});
