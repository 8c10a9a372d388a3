import { useRef, type ComponentRef } from 'react';
import { StyleSheet } from 'react-native';
import type { SizeRecord } from '~/base/records/catalogue';
import { SizeCircle } from '~/blocks/ownProfile/SizeCircle';
import { ScrollArea } from '~/ui/list/ScrollArea';

const CIRCLE = 50;
const GAP = 10;

interface SizeStripProps {
  sizes: readonly SizeRecord[];
  chosen: number | null;
  /** Gets null when the chosen size is pressed again. */
  onChange: (id: number | null) => void;
}

export function SizeStrip({ sizes, chosen, onChange }: SizeStripProps) {
  const strip = useRef<ComponentRef<typeof ScrollArea>>(null);
  /** Scrolls to the size before the chosen one, so that the user sees that there are more to the left. */
  const showChosen = () => {
    const x = (sizes.findIndex(({ id }) => id === chosen) - 1) * (CIRCLE + GAP);
    if (x > 0) strip.current?.scrollTo({ x, animated: false });
  };
  return (
    <ScrollArea
      ref={strip}
      horizontal
      onContentSizeChange={showChosen}
      contentContainerStyle={styles.circles}
    >
      {sizes.map(({ id, name }) => (
        <SizeCircle
          key={id}
          name={name}
          width={CIRCLE}
          chosen={id === chosen}
          onPress={() => onChange(id === chosen ? null : id)}
        />
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({ circles: { columnGap: GAP } });
