/*
 * Puts the column titles above one `TopicRow` for each entry of `topics`. Values flow down from
 * `usePreferences` to the rows, and each press goes back up to its `change`, so there is no button
 * to save.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { MissingAccount } from '../shared/MissingAccount';
import { columns, columnStyle, TopicRow } from './TopicRow';
import { topics } from './topics';
import { usePreferences } from './usePreferences';

/** The user chooses which notifications she gets, and whether by e-mail or as push messages. */
export default function Alerts() {
  useHeader({ title: 'Notificaciones' });
  // Without the private account data no preference is known, and the rows would show switches as
  // off that may be on at the server. So `MissingAccount` takes their place until the data are in
  // the store.
  const isLoaded = useAppSelector(({ auth }) => !!auth.statsPrivate);
  const { preferences, change } = usePreferences();
  return (
    <ScreenSafeArea style={styles.page}>
      {isLoaded ? (
        <ScrollArea contentContainerStyle={styles.rows}>
          <View style={styles.columns}>
            {columns.map((name) => (
              <ZofMediumText key={name} fontSize={14} style={[columnStyle, styles.column]}>
                {name}
              </ZofMediumText>
            ))}
          </View>
          {topics.map((topic) => (
            <TopicRow key={topic.mail} topic={topic} preferences={preferences} onChange={change} />
          ))}
        </ScrollArea>
      ) : (
        <MissingAccount />
      )}
    </ScreenSafeArea>
  );
}

/**
 * The titles are pushed to the right edge, where the switches of a row also end up because its
 * text takes the remaining width. Both lie inside the same padding, so a title stands above its
 * switches.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundGrey },
  rows: { paddingVertical: 16, paddingLeft: 20, paddingRight: 12 },
  columns: { flexDirection: 'row', justifyContent: 'flex-end' },
  column: { textAlign: 'center' },
});
