/*
 * Shows the questions of a seller or a buyer in two tabs, each with its count. `MessageScreen`
 * reads the side from the route and the user from the store, and `Inbox` gets both and leaves the
 * loading to `useInbox`. The chosen tab, the rows and the counts all live in that hook. A change
 * of user or side gives `Inbox` a new key, so it starts afresh and no rows of the former inbox
 * remain.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MessageThreadRecord } from '~/base/records/comment';
import { PagedList } from '~/blocks/pages/PagedList';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { PillButton } from '~/ui/buttons/PillButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import type { ListRef } from '~/ui/list/List';
import { Picture } from '~/ui/Picture';
import { responsiveHeight, ThemeColors } from '~/ui/theme';
import { MessageListItem } from './MessageListItem';
import { useInbox, type InboxTab } from './useInbox';

type Side = 'seller' | 'buyer';

/**
 * The first value of each pair is what the server is asked for, the second is the label. Both
 * sides share the same two values, and only the wording differs.
 */
const tabs: Record<Side, [InboxTab, string][]> = {
  seller: [
    ['unseen', 'Por responder'],
    ['seen', 'Respondidos'],
  ],
  buyer: [
    ['unseen', 'No Leídos'],
    ['seen', 'Leídos'],
  ],
};

const NoMessages = () => (
  <View style={styles.none}>
    <Picture name="notices/no-messages" label="No hay mensajes" style={styles.picture} />
  </View>
);

function Inbox({ user, side }: { user: number; side: Side }) {
  // Lets the hook's callback reach the list, which is rendered further down.
  const list = useRef<ListRef<MessageThreadRecord>>(null);
  const { tab, choose, threads, totals, pages } = useInbox({
    user,
    isSeller: side === 'seller',
    // Jumps without animation, because the rows are emptied at the same moment. Without it, the
    // new tab could open at the scroll position of the old one.
    onNewTab: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  });
  // Keeps the same function between renders, so that a new count or tab does not by itself make
  // the list draw its rows again.
  const renderItem = useCallback(
    ({ item }: { item: MessageThreadRecord }) => <MessageListItem item={item} userType={side} />,
    [side],
  );
  // `totals` is undefined until a response has come, and then the tabs show no count. After that,
  // a count missing from the response reads "0".
  return (
    <>
      <View style={styles.tabs}>
        {tabs[side].map(([value, text]) => (
          <PillButton
            key={value}
            text={text}
            additionalText={totals && (totals[value] ?? '0')}
            active={value === tab}
            onPress={() => choose(value)}
            style={styles.tab}
          />
        ))}
      </View>
      <PagedList
        ref={list}
        pages={pages}
        loaderColor={ThemeColors.black}
        data={threads}
        renderItem={renderItem}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={NoMessages}
      />
    </>
  );
}

/** The questions about products: those that a seller got, or those that a buyer asked. */
export default function MessageScreen() {
  const { userType: side } = useParams<'MessageScreen'>();
  // Empty while nobody is signed in, and then no inbox is rendered and nothing is requested.
  const user = useAppSelector(({ auth }) => auth.user);
  useHeader({ title: 'Mensajes' });
  return (
    <ScreenSafeArea>{!!user && <Inbox key={`${user} ${side}`} user={user} side={side} />}</ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', columnGap: 10, paddingTop: 16, paddingHorizontal: 16 },
  tab: { flexBasis: 0 },
  rows: { rowGap: 12, padding: 16 },
  none: { height: responsiveHeight(100 / 2.4), alignItems: 'center', justifyContent: 'flex-end' },
  picture: { width: 305, height: 230 },
});
