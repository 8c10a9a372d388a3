import { StyleSheet } from 'react-native';
import type { TagRecord } from '~/base/records/catalogue';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export const TagChips = ({ tags }: { tags: readonly TagRecord[] }) =>
  tags.map(({ id, name }) => (
    <ZofText key={id} style={styles.tag}>
      {name}
    </ZofText>
  ));

const styles = StyleSheet.create({
  tag: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: ThemeColors.mediumGray,
  },
});
