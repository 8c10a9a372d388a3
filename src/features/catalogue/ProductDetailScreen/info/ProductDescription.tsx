import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

const SHOWN = 20;

/** The start of the first line that isn't empty, or undefined if the description is short enough to be shown whole. */
function startOf(description: string): string | undefined {
  // `Array.from` keeps an emoji in one piece, `length` and `slice` of the text itself could cut it in half.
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
  // The button is higher than the text, so that it is easy to press. This keeps the row as high as the text.
  more: { marginVertical: -12 },
  moreText: { fontSize: 16 },
});
