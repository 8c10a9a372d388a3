import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScrollArea } from '../list/ScrollArea';
import { PillButton } from './PillButton';

interface PillTabsProps {
  /** The accessible name of the group. */
  label: string;
  tabs: { name: string; count?: number }[];
  /** The index of the open tab. */
  active: number;
  /** Also called if the tab is already open. */
  onPress: (index: number) => void;
  /** How wide a pill is at least. */
  pillWidth: number;
  /** The space around and between the pills. */
  style?: StyleProp<ViewStyle>;
}

/** Tabs in a row that scrolls sideways. The open one is always in sight, also if the page has chosen it itself. */
export function PillTabs({ label, tabs, active, onPress, pillWidth, style }: PillTabsProps) {
  const row = useRef<ComponentRef<typeof ScrollArea>>(null);
  // In a browser a covered page has no width and can't scroll. It gets its width back when it is open again.
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const middle = ((active + 0.5) * contentWidth) / tabs.length;
  useEffect(() => row.current?.scrollTo({ x: Math.max(0, middle - width / 2) }), [middle, width]);
  return (
    <View>
      <ScrollArea
        ref={row}
        horizontal
        accessibilityRole="radiogroup"
        accessibilityLabel={label}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        contentContainerStyle={[styles.row, style]}
      >
        {tabs.map(({ name, count }, index) => (
          <PillButton
            key={name}
            text={name}
            additionalText={count}
            active={index === active}
            onPress={() => onPress(index)}
            style={{ minWidth: pillWidth }}
          />
        ))}
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, columnGap: 5, paddingTop: 20, paddingHorizontal: 10 },
});
