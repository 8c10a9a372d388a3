import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

const SHOWN = 20;

/** The start of its first line with a text, where it is too long to be shown at once. */
function startOf(description: string): string | undefined {
  // An emoji is one letter: half of it can't be drawn.
  if (Array.from(description).length <= SHOWN) return undefined;
  const [line = ''] = description.trimStart().split(/[\r\n]/);
  return Array.from(line).slice(0, SHOWN).join('');
}

export function ProductDescription({ product: { description } }: { product: ProductRecord }) {
  const [isOpen, setOpen] = useState(false);
  const start = isOpen ? undefined : startOf(description);
  return (
    <View style={styles.row}>
      <ZofText fontSize={18} style={styles.text}>
        {start === undefined ? description : `${start} ...`}
      </ZofText>
      {start !== undefined && (
        <UnderlinedLinkButton
          text="Ver más"
          onPress={() => setOpen(true)}
          style={styles.more}
          textStyle={styles.moreText}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginVertical: 16, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  text: { maxWidth: '100%', lineHeight: 22, color: ThemeColors.warmGray },
  // Easy to hit, yet the row stays as high as its text.
  more: { marginVertical: -12 },
  moreText: { fontSize: 16 },
});
