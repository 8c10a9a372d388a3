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

interface BrandPickerListProps {
  /** When this is another array, the list scrolls back to its top. */
  brands: readonly BrandRecord[];
  brandText: string;
  handleChangeBrandText: (text: string) => void;
  /** The chosen brands get a check mark. Without `filter` the rows are plain buttons. */
  filter?: { brands?: readonly Id[] | null };
  onPress: (brand: BrandRecord) => unknown;
  showTitle?: boolean;
  hide?: boolean;
}

/** All brands, with a search field, in a box that scrolls inside a scrolling page. */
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
