/*
 * Draws a centred row of tabs with a separator between neighbours. The parent holds the selected
 * tab and changes it in `onSelect`; the row only marks it with a heavier, slightly larger and
 * coloured text.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { PipeSeparator } from '../PipeSeparator';

interface PanelTabsProps<Tab extends string> {
  /**
   * Maps each tab to its text. The tabs appear in the order of these keys, and the type parameter
   * ties `selected` and `onSelect` to the same keys.
   */
  tabs: Readonly<Record<Tab, string>>;
  selected: Tab;
  /**
   * Also called when the tab that is already selected is pressed.
   */
  onSelect: (tab: Tab) => void;
  /** The style of the lines between the tabs. */
  pipeStyle?: StyleProp<TextStyle>;
}

export const PanelTabs = <Tab extends string>({
  tabs,
  selected,
  onSelect,
  pipeStyle,
}: PanelTabsProps<Tab>) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {(Object.entries(tabs) as [Tab, string][]).map(([tab, text], index) => {
      const isSelected = tab === selected;
      // Capitalised because JSX treats a lower-case name as a built-in element.
      const Label = isSelected ? ZofMediumText : ZofText;
      return (
        <Fragment key={tab}>
          {index > 0 && <PipeSeparator styles={pipeStyle} />}
          <Press
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(tab)}
            style={styles.tab}
          >
            <Label style={isSelected ? styles.selected : styles.text}>{text}</Label>
          </Press>
        </Fragment>
      );
    })}
  </View>
);

/**
 * The fixed height keeps the row from growing or shrinking when the text size changes between 14
 * and 15.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  tab: { height: 44, paddingHorizontal: 8, justifyContent: 'center' },
  text: { fontSize: 14, color: ThemeColors.warmGray },
  selected: { fontSize: 15, color: ThemeColors.zofResellersReceiver },
});
