/*
 * Lists the user's help desk tickets below a button for creating another one. `useTickets`
 * supplies the records and the paging handlers that go to `PagedList`, while `useTicketOptions`
 * supplies the options that each row gets next to its ticket. Pressing a row opens the
 * conversation with that ticket's id.
 */
import { useCallback } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { TicketRecord } from '~/base/records/support';
import { PagedList } from '~/blocks/pages/PagedList';
import { openNew } from '~/navigation/navigation';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { Picture } from '~/ui/Picture';
import { ZofBoldText, ZofText } from '~/ui/text';
import { CreateRequestButton } from '../shared/liveChat/CreateRequestButton';
import { useTicketOptions } from '../shared/useTicketOptions';
import { TicketListItem } from './TicketListItem';
import { useTickets } from './useTickets';

const NoTickets = () => (
  <View style={styles.empty}>
    <Picture name="message-circle" size={22} />
    <ZofBoldText fontSize={19}>Tus consultas</ZofBoldText>
    <ZofText fontSize={12} style={styles.hint}>
      Creá una nueva consulta, te estaremos ayudando a la brevedad
    </ZofText>
  </View>
);

/** The user's tickets at the help desk. */
export default function MyRequests() {
  useHeader({ title: 'Mis consultas' });
  const { tickets, pages } = useTickets();
  const { options } = useTicketOptions();
  // It depends on `options` alone, so the function stays the same between renders until the
  // options change. Leaving them out of the dependencies would keep handing the rows the options
  // of the first render.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<TicketRecord>) => (
      <TicketListItem
        item={item}
        options={options}
        onPress={() => openNew('RequestConversation', { ticketId: item.id })}
      />
    ),
    [options],
  );
  // While `tickets` is still undefined, the empty list shows a bare `View`. An empty array is
  // truthy, so the invitation of `NoTickets` appears only once the store holds a list with nothing
  // in it.
  return (
    <ScreenSafeArea>
      <CreateRequestButton
        message="CREAR NUEVA CONSULTA"
        noIcon
        textStyle={styles.button}
        style={styles.top}
      />
      <PagedList
        pages={pages}
        data={tickets}
        renderItem={renderItem}
        ListEmptyComponent={tickets ? NoTickets : View}
        contentContainerStyle={styles.list}
      />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  top: { padding: 16 },
  button: { fontSize: 14 },
  list: { rowGap: 12, paddingHorizontal: 16, paddingTop: 2, paddingBottom: 24 },
  empty: { alignItems: 'center', rowGap: 8, marginTop: 80 },
  hint: { textAlign: 'center' },
});
