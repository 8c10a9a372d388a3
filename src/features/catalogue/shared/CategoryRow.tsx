/*
 * Draws a pressable row with the name of a category and, if one is given, a picture at its end.
 * `rowStyles` and `RowPicture` are exported so that other rows can have the same measures, while
 * the background colour belongs to `CategoryRow` alone.
 */
import { StyleSheet } from 'react-native';
import { Picture, type PictureProps } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';

interface CategoryRowProps {
  name: string;
  icon?: PictureProps['name'];
  onPress: () => unknown;
  /** Leaves room below the last row. */
  last?: boolean;
}

/**
 * The style for `last` comes after the one for the row, so its bottom margin of 90 replaces the
 * usual 10.
 */
export const CategoryRow = ({ name, icon, onPress, last }: CategoryRowProps) => (
  <Press onPress={onPress} style={[rowStyles.row, styles.ground, last && rowStyles.last]}>
    <ZofMediumText fontSize={17} style={styles.name}>
      {name}
    </ZofMediumText>
    {icon && <RowPicture name={icon} />}
  </Press>
);

/** A chevron is smaller than the other pictures, so it has a margin that centres it below them. */
export const RowPicture = ({ name }: Pick<PictureProps, 'name'>) => (
  <Picture
    name={name}
    size={name === 'chevron-right' ? 24 : 60}
    style={name === 'chevron-right' && styles.chevron}
  />
);

export const rowStyles = StyleSheet.create({
  row: {
    height: 90,
    marginHorizontal: 10,
    marginBottom: 10,
    paddingHorizontal: 20,
    borderRadius: 7,
    flexDirection: 'row',
    alignItems: 'center',
  },
  last: { marginBottom: 90 },
});

/**
 * The margin of the chevron follows from the picture sizes: 18 + 24 + 18 = 60, the width of the
 * other pictures. If one of these sizes changes, the margin has to change too.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: 'rgb(239, 237, 237)' },
  name: { flex: 1 },
  chevron: { marginHorizontal: 18 },
});
