import type { StyleProp, TextStyle } from 'react-native';
import { Picture, type PictureProps } from '../Picture';
import { Press } from '../press';
import { ZofText } from '../text';
import { Chevron } from './Chevron';
import { fieldStyles } from './field';

interface FilterButtonProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  onPress?: () => unknown;
  /** How many filters are active, shown after the title. */
  activeFilters?: number;
  icon?: PictureProps['name'];
  iconStyle?: PictureProps['style'];
}

/** The button that opens a filter screen, or clears the filters. */
export const FilterButton = ({ title, activeFilters = 0, icon, ...props }: FilterButtonProps) => (
  <Press
    onPress={props.onPress}
    style={[fieldStyles.row, fieldStyles.white, fieldStyles.round, fieldStyles.shadow]}
  >
    <ZofText fontSize={15} numberOfLines={1} style={[{ flex: 1 }, props.titleStyle]}>
      {activeFilters > 0 ? `${title} (${activeFilters})` : title}
    </ZofText>
    {icon ? <Picture name={icon} size={20} style={props.iconStyle} /> : <Chevron turn={-90} />}
  </Press>
);
