/*
 * Puts the user's possible interests into a check list with the box style of the filter sections.
 */
import { View } from 'react-native';
import { CheckList } from '~/ui/filters/CheckList';
import { filterSectionStyles } from '~/ui/filters/filterSectionStyles';
import type { ProfileChoices } from './loadProfileChoices';

/**
 * Taken from the loader's result, so it follows any change there.
 */
type Interest = ProfileChoices['interests'][number];

interface SubCategoryCheckListProps {
  subCategories: Interest[];
  filter: { subCategories: string[] };
  /**
   * Gets the whole entry; the form takes the id from it.
   */
  onPress: (subCategory: Interest) => void;
}

export const SubCategoryCheckList = ({ subCategories, filter, onPress }: SubCategoryCheckListProps) => (
  <View style={filterSectionStyles.brandBox}>
    <CheckList items={subCategories} checked={filter.subCategories} onPress={onPress} />
  </View>
);
