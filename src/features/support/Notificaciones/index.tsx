import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '~/blocks/pages/PagedList';
import { useAppSelector } from '~/state/hooks';
import type { NotificationAudience } from '~/state/notification/service';
import { PillButton } from '~/ui/buttons/PillButton';
import { Divider } from '~/ui/layout/Divider';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';
import { NotificationRow } from './NotificationRow';
import { isMarker, type NotificationItem } from './sections';
import { TabTitleHeader } from './TabTitleHeader';
import { useNotifications } from './useNotifications';

const audiences: [NotificationAudience, string][] = [
  ['ALL', 'Todas'],
  ['BUYER', 'Comprando'],
  ['SELLER', 'Vendiendo'],
];

const renderItem = ({ item }: { item: NotificationItem }) =>
  isMarker(item) ? (
    <ZofText accessibilityRole="header" fontSize={20} style={styles.section}>
      {item.name}
    </ZofText>
  ) : (
    <NotificationRow notification={item} />
  );

const Between = ({ leadingItem }: { leadingItem: NotificationItem }) => !isMarker(leadingItem) && <Divider />;

function NotificationList({ audience }: { audience: NotificationAudience }) {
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
  const [audience, setAudience] = useState<NotificationAudience>('ALL');
  return (
    <>
      <View>
        <ScrollArea horizontal contentContainerStyle={styles.pills}>
          {audiences.map(([value, text]) => (
            <PillButton
              key={value}
              text={text}
              active={value === audience}
              onPress={() => setAudience(value)}
              style={styles.pill}
            />
          ))}
        </ScrollArea>
      </View>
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

const styles = StyleSheet.create({
  // So narrow that all three pills fit on most phones.
  pills: { columnGap: 6, paddingVertical: 14, paddingHorizontal: 9 },
  pill: { minWidth: 120 },
  section: { paddingTop: 18, paddingBottom: 6, paddingHorizontal: 20 },
});
