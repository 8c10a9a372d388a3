/*
 * Describes the tabs of the sales page as data: which statuses each one asks for, which list in
 * the store holds its rows, and what is drawn for a row. Pressing a row in any of them opens the
 * same detail page.
 */
import { StyleSheet } from 'react-native';
import { saleTabs } from '~/base/orders/tabs';
import { terms } from '~/base/terms';
import { openNew } from '~/navigation/navigation';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { OnItsWay, Sold, ToSend } from '../shared/lists/statuses';
import type { Row, Tab } from '../shared/lists/tab';

const open = ({ id }: Row) => openNew('SaleDetail', { orderId: id });

const ToSendNote = () => (
  <ZofText fontSize={15} style={styles.note}>
    {'Tenés estos envíos pendientes.\n' +
      `Podés retirar el dinero ${terms.daysToWithdraw} días\ndespués de completada la venta.`}
  </ZofText>
);

/**
 * Each tab needs an `orders` list of its own, or loading one would overwrite the rows of another.
 * Only finished sales put the newest first.
 */
export const saleLists: Tab[] = [
  {
    id: 'pending',
    name: 'Pendientes',
    statuses: saleTabs.pending,
    orders: 'pendingOrders',
    isSale: true,
    Note: ToSendNote,
    Status: ToSend,
    open,
  },
  {
    id: 'sending',
    name: 'Enviando',
    statuses: saleTabs.sending,
    orders: 'sendingOrders',
    isSale: true,
    Status: OnItsWay,
    open,
  },
  {
    id: 'finished',
    name: 'Finalizadas',
    statuses: saleTabs.finished,
    orders: 'finishedOrders',
    isSale: true,
    newestFirst: true,
    Status: Sold,
    open,
  },
];

const styles = StyleSheet.create({
  note: { marginBottom: 10, textAlign: 'center', color: ThemeColors.warmGray },
});
