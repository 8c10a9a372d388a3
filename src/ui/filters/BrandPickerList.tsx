import { View } from 'react-native';
import type { Id } from '~/base/address';
import type { BrandRecord } from '~/base/records/catalogue';
import { Divider } from '../layout/Divider';
import { SearchInput } from '../inputs/SearchInput';
import { ZofMediumText } from '../text';
import { CheckList } from './CheckList';
import { filterSectionStyles as look } from './filterSectionStyles';

export interface BrandPickerListProps {
  /** Already narrowed to the text. Another list is shown from its top. */
  brands: readonly BrandRecord[];
  brandText: string;
  handleChangeBrandText: (text: string) => void;
  /** The chosen ones get a check mark. Without it a touch opens something. */
  filter?: { brands?: readonly Id[] | null };
  onPress: (brand: BrandRecord) => unknown;
  showTitle?: boolean;
  hide?: boolean;
}

/** Every brand, to be searched, in a box that scrolls by itself inside a page that scrolls. */
export function BrandPickerList({ brandText, handleChangeBrandText, ...props }: BrandPickerListProps) {
  if (props.hide) return null;
  return (
    <View style={props.showTitle && look.filter}>
      {props.showTitle && (
        <ZofMediumText accessibilityRole="header" style={look.text}>
          Marca:
        </ZofMediumText>
      )}
      <View style={look.brandBox}>
        <SearchInput
          placeholder="Buscar marca"
          value={brandText}
          onChangeText={handleChangeBrandText}
          style={look.searchInput}
        />
        <Divider />
        <CheckList
          items={props.brands}
          checked={props.filter && (props.filter.brands ?? [])}
          onPress={props.onPress}
        />
      </View>
    </View>
  );
}
