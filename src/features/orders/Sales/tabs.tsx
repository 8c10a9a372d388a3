import { StyleSheet } from 'react-native';
import { saleTabs, type SaleTab } from '~/base/orders/tabs';
import { navigate } from '~/navigation/navigation';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { OnItsWay, Sold, ToSend } from '../shared/lists/statuses';
import type { Row, Tab } from '../shared/lists/tab';

const open = (status: SaleTab) => (row: Row) => navigate('SaleDetail', { orderId: row.id, status });

const ToSendNote = () => (
  <ZofText fontSize={15} style={styles.note}>
    {'Tenés estos envíos pendientes,\nuna vez enviados los podrás cobrar'}
  </ZofText>
);

export const saleLists: Tab[] = [
  {
    name: 'Pendientes',
    statuses: saleTabs.pending,
    orders: 'pendingOrders',
    isSale: true,
    Note: ToSendNote,
    Status: ToSend,
    open: open('pending'),
  },
  {
    name: 'Enviando',
    statuses: saleTabs.sending,
    orders: 'sendingOrders',
    isSale: true,
    Status: OnItsWay,
    open: open('sending'),
  },
  {
    name: 'Finalizadas',
    statuses: saleTabs.finished,
    orders: 'finishedOrders',
    isSale: true,
    newestFirst: true,
    Status: Sold,
    open: open('finished'),
  },
];

const styles = StyleSheet.create({
  note: { marginBottom: 10, textAlign: 'center', color: ThemeColors.warmGray },
});
