import { useMemo } from 'react';
import { View } from 'react-native';
import type { Id } from '~/base/address';
import type { BrandRecord } from '~/base/records/catalogue';
import { matching } from '~/base/search';
import { Divider } from '../layout/Divider';
import { SearchInput } from '../inputs/SearchInput';
import { NoMatches } from '../list/ListNote';
import { ZofMediumText } from '../text';
import { CheckList } from './CheckList';
import { filterSectionStyles as look } from './filterSectionStyles';

export interface BrandPickerListProps {
  /** Another list is shown from its top. */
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
export function BrandPickerList({ brands, brandText, ...props }: BrandPickerListProps) {
  const found = useMemo(() => matching(brands, brandText, ({ name }) => name), [brands, brandText]);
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
          onChangeText={props.handleChangeBrandText}
          style={look.searchInput}
        />
        <Divider />
        {found.length > 0 || !brandText ? (
          <CheckList
            items={found}
            checked={props.filter && (props.filter.brands ?? [])}
            onPress={props.onPress}
          />
        ) : (
          <NoMatches typed={brandText} />
        )}
      </View>
    </View>
  );
}
