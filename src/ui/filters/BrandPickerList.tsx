import { memo, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import type { Id } from '~/base/address';
import { holdsId } from '~/base/filters';
import type { BrandRecord } from '~/base/records/catalogue';
import { Divider } from '../layout/Divider';
import { ScrollArea } from '../list/ScrollArea';
import { Picture } from '../Picture';
import { Press } from '../press';
import { SearchInput } from '../inputs/SearchInput';
import { ZofMediumText, ZofText } from '../text';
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
        <Brands {...props} />
      </View>
    </View>
  );
}

/** With its line. */
const ROW = 46;
/** So many rows are drawn above and below those in sight. */
const SPARE = 10;

function Brands({ brands, filter, onPress }: Pick<BrandPickerListProps, 'brands' | 'filter' | 'onPress'>) {
  const scroller = useRef<ScrollView>(null);
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [brands]);

  const latest = useRef(onPress);
  useLayoutEffect(() => {
    latest.current = onPress;
  });
  const press = useCallback((brand: BrandRecord) => latest.current(brand), []);

  // Inside a page that scrolls a windowed list of the system would draw all its rows, or warn of it.
  const [top, setTop] = useState(0);
  const few = brands.length < 5;
  const first = Math.max(0, Math.min(top, brands.length - SPARE));
  const start = Math.max(0, first - SPARE);
  const shown = brands.slice(start, first + 2 * SPARE);
  return (
    <ScrollArea
      ref={scroller}
      nestedScrollEnabled
      automaticallyAdjustKeyboardInsets={false}
      onScroll={({ nativeEvent }) => {
        setTop(Math.round(nativeEvent.contentOffset.y / ROW / SPARE) * SPARE);
      }}
      style={[look.brandScrollView, few && { height: 55 * brands.length }]}
      contentContainerStyle={few ? styles.few : styles.many}
    >
      <View style={{ height: start * ROW }} />
      {shown.map((brand) => (
        <Brand
          key={brand.id}
          brand={brand}
          checked={filter && holdsId(filter.brands, brand.id)}
          onPress={press}
        />
      ))}
      <View style={{ height: (brands.length - start - shown.length) * ROW }} />
    </ScrollArea>
  );
}

interface BrandProps {
  brand: BrandRecord;
  checked?: boolean;
  onPress: (brand: BrandRecord) => unknown;
}

const Brand = memo(function Brand({ brand, checked, onPress }: BrandProps) {
  return (
    <>
      <Press
        accessibilityRole={checked === undefined ? 'button' : 'checkbox'}
        aria-checked={checked}
        label={brand.name}
        onPress={() => onPress(brand)}
        style={look.brandItem}
      >
        <View style={look.brandItemIcon}>{checked && <Picture name="check/check" size={18} />}</View>
        <ZofText numberOfLines={1} style={look.brandItemText}>
          {brand.name}
        </ZofText>
        <View style={look.brandItemIcon} />
      </Press>
      <Divider color="#F9BCBF" />
    </>
  );
});

const styles = StyleSheet.create({
  few: { flexGrow: 1, justifyContent: 'center' },
  many: { paddingTop: 10, paddingBottom: 20 },
});
