/*
 * Shows the user's notifications under a row of pills that choose between all of them, those as a
 * buyer and those as a seller. The chosen audience goes to `useNotifications`, which returns one
 * flat list in which section titles stand among the notifications. Two keys keep lists apart: a
 * change of user resets everything below the header, and a change of pill resets only the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '~/blocks/pages/PagedList';
import { useAppSelector } from '~/state/hooks';
import type { NotificationAudience } from '~/state/notification/service';
import { PillTabs } from '~/ui/buttons/PillTabs';
import { Divider } from '~/ui/layout/Divider';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofText } from '~/ui/text';
import { NotificationRow } from './NotificationRow';
import { isMarker, type NotificationItem } from './sections';
import { TabTitleHeader } from './TabTitleHeader';
import { useNotifications } from './useNotifications';

/**
 * The pills follow this order, and `PillTabs` works with positions in it, so the screen converts
 * between index and value in both directions.
 */
const audiences: { value: NotificationAudience; name: string }[] = [
  { value: 'ALL', name: 'Todas' },
  { value: 'BUYER', name: 'Comprando' },
  { value: 'SELLER', name: 'Vendiendo' },
];

/**
 * `isMarker` tells the section titles from the notifications, since both come as items of the same
 * list.
 */
const renderItem = ({ item }: { item: NotificationItem }) =>
  isMarker(item) ? (
    <ZofText accessibilityRole="header" fontSize={20} style={styles.section}>
      {item.name}
    </ZofText>
  ) : (
    <NotificationRow notification={item} />
  );

/**
 * `leadingItem` is the item above the gap. There is no line directly below a section title, but
 * there is one between a notification and the title that follows it.
 */
const Between = ({ leadingItem }: { leadingItem: NotificationItem }) => !isMarker(leadingItem) && <Divider />;

function NotificationList({ audience }: { audience: NotificationAudience }) {
  // One mounted list serves one audience for its whole life, because the parent gives it the
  // audience as its `key`.
  const { items, pages } = useNotifications(audience);
  return (
    <PagedList
      pages={pages}
      data={items}
      renderItem={renderItem}
      ItemSeparatorComponent={Between}
      onEndReachedThreshold={0.5}
    />
  );
}

function NotificationsOfUser() {
  // Starts at "ALL" for each user, as the component is mounted anew when the user changes.
  const [audience, setAudience] = useState<NotificationAudience>('ALL');
  return (
    <>
      <PillTabs
        label="Notificaciones"
        tabs={audiences}
        active={audiences.findIndex(({ value }) => value === audience)}
        onPress={(index) => setAudience(audiences[index]!.value)}
        // So narrow that all three pills fit on most phones.
        pillWidth={120}
        style={styles.pills}
      />
      <NotificationList key={audience} audience={audience} />
    </>
  );
}

/** The user's notifications. The tab stays mounted when another user signs in, so the `key` resets its state. */
export default function Notificaciones() {
  const user = useAppSelector(({ auth }) => auth.user);
  return (
    <>
      <TabTitleHeader title="Notificaciones" />
      <ScreenSafeArea>
        <NotificationsOfUser key={user} />
      </ScreenSafeArea>
    </>
  );
}

/**
 * The titles are indented by 20, in line with the photos of the rows.
 */
const styles = StyleSheet.create({
  pills: { columnGap: 6, paddingTop: 14, paddingBottom: 14, paddingHorizontal: 9 },
  section: { paddingTop: 18, paddingBottom: 6, paddingHorizontal: 20 },
});
