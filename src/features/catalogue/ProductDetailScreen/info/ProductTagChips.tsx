/*
 * Shows the tags of a product as rounded chips that wrap onto further lines.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * Without tags there is no row at all, because an empty one would still add its margin. The
 * comparison yields false, where a plain `length` would yield 0.
 */
export const ProductTagChips = ({ product: { tags } }: { product: ProductRecord }) =>
  tags.length > 0 && (
    <View style={styles.row}>
      {tags.map(({ id, name }) => (
        <View key={id} style={styles.chip}>
          <ZofMediumText fontSize={14}>{name}</ZofMediumText>
        </View>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { marginTop: 16, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: ThemeColors.mediumGray,
  },
});
