/*
 * Draws the counts of a closet as a row of equal cells with thin lines between them. The same row
 * serves as tabs on one page and as links to another, and `activeTab` decides which: it sets the
 * accessibility roles, the selected state and the colour. It keeps no state, so the parent has to
 * pass a new `activeTab` after `onPress`.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatFollowers } from '~/base/counts';
import type { ClosetTab } from '~/base/labels/closets';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { CounterTab } from './closetTabs';

interface ClosetCounterTabsProps {
  tabs: readonly CounterTab[];
  /** Missing if the counts are links to another page and not tabs. */
  activeTab?: ClosetTab | null;
  onPress: (tab: ClosetTab) => unknown;
}

/**
 * The counts of a closet. Pressing one opens its list. Of the empty lists only that of the products can be
 * opened.
 */
export const ClosetCounterTabs = ({ tabs, activeTab, onPress }: ClosetCounterTabsProps) => (
  <View accessibilityRole={activeTab ? 'tablist' : undefined} style={styles.row}>
    {tabs.map(({ id, name, data }, i) => {
      // Without an active tab no id matches, so all the links are grey.
      const color = id === activeTab ? ThemeColors.zofRed : ThemeColors.warmGray;
      // A count of 0 and one that isn't loaded both disable the cell, except for the products. The
      // label tells them apart: "0 Favoritos" for the first, just "Favoritos" for the second.
      return (
        <Fragment key={id}>
          {i > 0 && <View style={styles.line} />}
          <Press
            accessibilityRole={activeTab ? 'tab' : 'button'}
            aria-selected={activeTab ? id === activeTab : undefined}
            label={`${data ?? ''} ${name}`.trim()}
            disabled={!data && id !== 'products'}
            onPress={() => onPress(id)}
            style={styles.tab}
          >
            <ZofBoldText fontSize={18} style={{ color }}>
              {formatFollowers(data) || '–'}
            </ZofBoldText>
            <ZofText fontSize={12} numberOfLines={1} style={{ color }}>
              {name}
            </ZofText>
          </Press>
        </Fragment>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  tab: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center', rowGap: 2 },
  line: { width: 1, height: '60%', backgroundColor: ThemeColors.mediumGray },
});
