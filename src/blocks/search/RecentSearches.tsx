/*
 * Shows two buttons for the kind of search and, below them, the stored searches of that kind. The
 * chosen kind is in the store, so pressing a button dispatches `saveTab`, and the new `tab` then
 * selects the other list. Pressing a search only hands its text to `onChoose`; `SearchHeader`
 * reads the kind from the store itself.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { keepsFocus } from '~/platform/input';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { saveTab, type SearchTab } from '~/state/searches/creators';
import { PillButton } from '~/ui/buttons/PillButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

const kinds: [SearchTab, string][] = [
  ['products', 'En productos'],
  ['closets', 'En vestidores'],
];

/** The choice between products and closets, and the user's last searches. */
export function RecentSearches({ onChoose }: { onChoose: (text: string) => void }) {
  const dispatch = useAppDispatch();
  const tab = useAppSelector(({ searches }) => searches.tab);
  // The tab is also the key of its list, so the state needs an array for each `SearchTab`, if only
  // an empty one, which hides the title. The texts serve as React keys, so a list mustn't hold
  // duplicates.
  const recent = useAppSelector(({ searches }) => searches[tab]);
  // At a width of 320 the padding leaves 290, of which the four margins take 20 instead of 40.
  const marginHorizontal = useWindowDimensions().width <= 320 ? 5 : 10;
  return (
    <ScrollArea style={styles.page} contentContainerStyle={styles.content}>
      <View accessibilityRole="radiogroup" accessibilityLabel="Buscar" style={styles.kinds} {...keepsFocus}>
        {kinds.map(([kind, text]) => (
          <PillButton
            key={kind}
            text={text}
            active={kind === tab}
            onPress={() => dispatch(saveTab(kind))}
            style={[styles.kind, { marginHorizontal }]}
          />
        ))}
      </View>
      {recent.length > 0 && (
        <ZofMediumText fontSize={16} accessibilityRole="header" style={styles.title}>
          Últimas búsquedas
        </ZofMediumText>
      )}
      {recent.map((text) => (
        <Press key={text} onPress={() => onChoose(text)} style={styles.recent}>
          <ZofText fontSize={15} numberOfLines={1}>
            {text}
          </ZofText>
        </Press>
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  content: { paddingVertical: 20, paddingHorizontal: 15 },
  kinds: { flexDirection: 'row', justifyContent: 'center' },
  kind: { flexGrow: 0, height: 44, minWidth: 100 },
  title: { marginTop: 25, marginBottom: 5 },
  recent: {
    height: 44,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.mediumGray,
  },
});
